namespace EmberWilds;

/// <summary>
/// The supply box whose guards have fallen, until it is opened. It is the player's: if he leaves without opening it, or the program ends,
/// what lies in it comes home with him, and his run counts all the same.
/// </summary>
public static class WonBox
{
    private const char BetweenThings = ',';

    /// <summary>He has won a box of this <see cref="SupplyBox"/> kind: what is in it is drawn now.</summary>
    public static void Note(int kind)
    {
        string things = "";
        if (SupplyBox.DropOf(kind) is { } drop)
            things = string.Join(BetweenThings, SupplyBox.Roll(drop).Things.Select(SavedThing.Text));
        SaveUtil.SaveWonBox($"{kind}|{Registry.EventStageInFight}|{things}|{Registry.MechBattleDifficulty}");
    }

    /// <summary>It was opened, and has thrown out what he has won.</summary>
    public static void Forget() => SaveUtil.SaveWonBox("");

    /// <summary>Adds its things to the <see cref="OwedLoot"/>.</summary>
    public static void BringHome()
    {
        var saved = new SavedRecord("won box", SaveUtil.LoadWonBox());
        int kind = saved.Amount(0);
        if (kind == 0)
            return;
        Forget();
        string[] things = saved.Text(2).Split(BetweenThings, StringSplitOptions.RemoveEmptyEntries);
        LootList.Owed.Add(things.Select(SavedThing.Read).OfType<CollectObj>());
        // The program may have ended since
        Registry.EventStageInFight = saved.Amount(1);
        Registry.MechBattleDifficulty = saved.Amount(3, otherwise: Registry.MechBattleDifficulty);
        SupplyBox.Settle(kind);
    }
}
