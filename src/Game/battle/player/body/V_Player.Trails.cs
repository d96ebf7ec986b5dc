namespace EmberWilds;

// The fires that he leaves behind: with the body tool, and blue ones with the welder's skin
public partial class V_Player
{
    private const float FireSpacing = 0.8f,
        BlueFireSeconds = 2.5f;

    public SceneObject player_floor_fire_pb,
        player_floor_blue_fire_pb;
    public bool isOpenFloorFireSkill;
    public CollectObj? curFloorFireSkillItem;
    public List<SceneObject> curAllFloorFire = [],
        curAllFloorBlueFire = [];

    public void checkCanAddFloorFire()
    {
        if (!isOpenFloorFireSkill || curFloorFireSkillItem?.myBodyToolBase is not { } tool)
            return;
        if (LayFire(player_floor_fire_pb, curAllFloorFire, tool.value1_ps) is not { } fire)
            return;
        long damage = RoundUp.Share(tool.value1, MyGameGolbal.playerObj!.curANew);
        var hitBox = fire.Get<boss_skill_one_ball>();
        hitBox.setCastAndSort(FighterId.Player);
        hitBox.damageObj = new DamageObj(HitKind.Skill, damage, 0);
    }

    public void checkCanAddFloorBlueFire()
    {
        if (MyGameGolbal.playerObj!.curSkinId == BlueFireSkin)
            LayFire(player_floor_blue_fire_pb, curAllFloorBlueFire, BlueFireSeconds);
    }

    /// <summary>A new fire at his feet; null while one of the trail burns near them.</summary>
    private SceneObject? LayFire(SceneObject template, List<SceneObject> trail, float seconds)
    {
        trail.RemoveAll(static fire => !fire.ActiveInHierarchy);
        foreach (var burning in trail)
            if (Vector2.Distance(burning.Position, box.Position) < FireSpacing)
                return null;
        if (UltimatePool.spawn(template, nameof(LayFire), false) is not { } fire)
            return null;
        if (MyGameGolbal.curRoomLevelView != null && MyGameGolbal.curRoomLevelViewBloodNode is { } room)
            fire.SetParent(room);
        fire.Position = box.Position;
        var life = fire.Get<PlayNormalAnim>();
        life.delayTime = seconds;
        life.playAnim(null);
        trail.Add(fire);
        return fire;
    }
}
