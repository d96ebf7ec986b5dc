/*
 * Gives the player's record buffs by key and ends them by kind, as the skills of this class need.
 */
namespace EmberWilds;

public partial class V_Player
{
    /// <param name="isDebuff">Not used.</param>
    public void clearAllDebuff(bool isDebuff = false) => EndBuffs(V_Player_Follower_Normal.HarmKinds);

    private static void GainBuff(
        string key,
        float seconds = BuffObj.SecondsOfRecord,
        float valueFromSource = 0
    ) => Registry.Player.addBuff(new BuffObj(key, seconds, valueFromSource));

    /// <summary>
    /// Takes the kinds one by one, so an empty list ends nothing.
    /// </summary>
    private static void EndBuffs(params ReadOnlySpan<int> kinds)
    {
        foreach (int kind in kinds)
            Registry.Player.Buffs.delBuffByType(kind);
    }
}
