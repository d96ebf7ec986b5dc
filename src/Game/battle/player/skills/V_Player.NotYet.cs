namespace EmberWilds;

public partial class V_Player
{
    public SceneObject player_floor_fire_pb;

    public void targetHurtNowByPlayer(Vector2 pos, V_Monster? v_Monster) => NotBuilt.Yet();
}
