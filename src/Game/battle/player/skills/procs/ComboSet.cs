/*
 * Turns kills in a row into an attack bonus and blasts for the player and up to two followers,
 * each judged by the pieces in his own gear. HearKill is to be called for each kill with the
 * running count and HearEnd when the row breaks, which takes the bonus away.
 */
namespace EmberWilds;

/// <summary>The gear set that rewards its wearers for kills in a row.</summary>
public static class ComboSet
{
    private const int KillsForAttack = 30,
        KillsForBlast = 50;
    private const float AttackShare = 0.05f;

    /// <param name="kills">The number of kills in a row, including the latest.</param>
    public static void HearKill(int kills)
    {
        if (kills >= KillsForAttack)
            SwitchAttack(isOn: true);
        // True at 50, 100, 150 and so on. A count of 0 would pass as well, so kills must start at
        // 1.
        if (kills % KillsForBlast == 0)
            BlastAll();
    }

    public static void HearEnd() => SwitchAttack(isOn: false);

    private static void SwitchAttack(bool isOn)
    {
        Switch(Registry.Player.Equipment, isOn, isPlayer: true);
        Switch(Registry.Follower?.Gear, isOn, isPlayer: false);
        Switch(Registry.SecondFollower?.Gear, isOn, isPlayer: false);
    }

    private static void Switch(EquipSlots? gear, bool isOn, bool isPlayer)
    {
        // Missing gear makes the comparison false and the share 0.
        float share = isOn && gear?.ComboSetStep >= SetStep.TwoPieces ? AttackShare : 0;
        // From 30 kills on this is reached at each kill; the comparison lets the effect be changed
        // only when the share differs.
        if (gear != null && gear.eqGroup_atk_up_rate != share)
            gear.checkFireEqGroupEffect(ComboBonus.Attack, isOn, share, isPlayer);
    }

    private static void BlastAll()
    {
        Blast(Registry.Hero, Registry.Player.Equipment);
        Blast(Registry.FollowerActor, Registry.Follower?.Gear);
        Blast(Registry.SecondFollowerActor, Registry.SecondFollower?.Gear);
    }

    private static void Blast(Component? fighter, EquipSlots? gear)
    {
        if (
            fighter == null
            || gear is not { ComboSetStep: >= SetStep.ThreePieces and var step }
            || Bursts.Play(Registry.ComboField, fighter.Position) is not { } blast
        )
            return;
        if (Registry.PlayersRoomLitter is { } floor)
            blast.SetParent(floor);
        var strength = blast.Child("strength")!.Get<boss_skill_one_ball>();
        // Exactly three pieces give the smaller field, any higher step the great one.
        strength.HitBoxKind = step == SetStep.ThreePieces ? MonsterBox.LightField : MonsterBox.GreatLightField;
    }
}
