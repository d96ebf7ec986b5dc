namespace EmberWilds;

/// <summary>The gear set that rewards long combos: what its wearers, the hero and his followers, get for kills in a row.</summary>
public static class ComboSet
{
    private const int KillsForAttack = 30,
        KillsForBlast = 50;
    private const float AttackShare = 0.05f;

    /// <param name="kills">In a row, with the latest.</param>
    public static void HearKill(int kills)
    {
        if (kills == KillsForAttack)
            SwitchAttack(isOn: true);
        else if (kills % KillsForBlast == 0 && Registry.Player.Equipment.ComboSetStep >= SetStep.ThreePieces)
            BlastAll();
    }

    /// <summary>The combo is over.</summary>
    public static void HearEnd() => SwitchAttack(isOn: false);

    private static void SwitchAttack(bool isOn)
    {
        float share = isOn ? AttackShare : 0;
        if (!isOn || Registry.Player.Equipment.ComboSetStep >= SetStep.TwoPieces)
            Registry.Player.Equipment.checkFireEqGroupEffect(ComboBonus.Attack, isOn, share, isPlayer: true);
        foreach (var follower in (FollowerFightObj?[])[Registry.Follower, Registry.SecondFollower])
            if (follower != null && (!isOn || follower.Gear.ComboSetStep >= SetStep.TwoPieces))
                follower.Gear.checkFireEqGroupEffect(ComboBonus.Attack, isOn, share, isPlayer: false);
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
        // A second box of the blast: it strengthens those of his side who stand in it
        var strength = blast.Child("strength")!.Get<boss_skill_one_ball>();
        strength.HitBoxKind = step == SetStep.ThreePieces ? MonsterBox.LightField : MonsterBox.GreatLightField;
    }
}
