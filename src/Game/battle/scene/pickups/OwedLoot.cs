namespace EmberWilds;

/// <summary>
/// What the player has won from a box, a spirit, an elite or a boss, until he has picked it up. He gets it at home
/// however he leaves, even if the program ends.
/// </summary>
public static class OwedLoot
{
    /// <summary>Whether the player is owed what falls from this object.</summary>
    public static bool IsFrom(SceneObject dropper) =>
        !Registry.IsInSurvival
        && (
            dropper.Find<GuardedBox>() != null
            || dropper.Find<Map_Ghost_One>() != null
            || dropper.Find<V_Monster>()?.IsBossOrElite() == true
        );

    public static void BringHome()
    {
        WonBox.BringHome();
        var things = LootList.Owed.TakeAll();
        if (things.Count == 0)
            return;
        Registry.Player.Bag.CountCells(); // just after the game's start, the used cells still include what the player wears
        var taken = things.TakeWhile(TakeAlong).Count();
        if (taken < things.Count)
            ForgottenRewards.Mail(
                "战利品寄送",
                "背包已满，没能带走的战利品随信寄到，请查收。",
                things.Skip(taken)
            );
        string news =
            taken < things.Count ? "背包已满，没能带走的战利品已寄到邮箱" : "没来得及捡的战利品已放进背包";
        Announce.To(() => Registry.Hud?.TellOnArrival(LangUtil.getStr(news)));
    }

    /// <summary>Puts a thing into the bag. Returns false when the bag is full.</summary>
    private static bool TakeAlong(CollectObj thing)
    {
        if (V_Collect.IsBagFull)
            return false;
        V_Collect.PutIntoBag(thing, isTold: true);
        return true;
    }
}
