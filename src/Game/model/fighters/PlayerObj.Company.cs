using System.Text.Json.Nodes;

namespace EmberWilds;

// Who fights beside the player
public partial class PlayerObj
{
    /// <summary>Puts a follower into the first slot; "" = the saved one. <paramref name="mustUse"/>: even one that is down.</summary>
    public void initFollowerFight(string follower_fight_key, bool mustUse) => NotBuilt.Yet();
    public void initFollowerFight2(string follower_fight_key, bool mustUse) => NotBuilt.Yet();
    public void initOtherPlayer(JsonNode data) => NotBuilt.Yet();

    /// <summary>Announces a change of the power rating.</summary>
    public void updatePowerNow() => NotBuilt.Yet();
}
