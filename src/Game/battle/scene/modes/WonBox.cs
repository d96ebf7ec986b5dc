namespace EmberWilds;

/// <summary>
/// A supply box that is still closed, though its guards are dead. If the player leaves without opening it, or the program
/// ends, he gets its content at home, and his run counts all the same.
/// </summary>
public static class WonBox
{
    private const char BetweenThings = ',';

    /// <summary>Notes that the player has won a box.</summary>
    public static void Note(int kind)
    {
        string things = "";
        if (SupplyBox.DropOf(kind) is { } drop)
            things = string.Join(BetweenThings, SupplyBox.Roll(drop).Things.Select(SavedThing.Text));
        SaveUtil.SaveWonBox($"{kind}|{Registry.EventStageInFight}|{things}|{Registry.MechBattleDifficulty}");
    }

    public static void Forget() => SaveUtil.SaveWonBox("");

    public static void BringHome()
    {
        var saved = new SavedRecord("won box", SaveUtil.LoadWonBox());
        int kind = saved.Amount(0);
        if (kind == 0)
            return;
        Forget();
        string[] things = saved.Text(2).Split(BetweenThings, StringSplitOptions.RemoveEmptyEntries);
        LootList.Owed.Add(things.Select(SavedThing.Read).OfType<CollectObj>());
        // The program may have ended since the box was won, so the registry gets these values back from the save
        Registry.EventStageInFight = saved.Amount(1);
        Registry.MechBattleDifficulty = saved.Amount(3, otherwise: Registry.MechBattleDifficulty);
        SupplyBox.Settle(kind);
    }
}
