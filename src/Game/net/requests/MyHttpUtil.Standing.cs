namespace EmberWilds;

// Reports again how far the player has come, since a server that was reset to an older database doesn't know it
public static partial class MyHttpUtil
{
    private static string _toldSlot = "";

    /// <summary>
    /// Reports strength, shelter and rank again. The first call for a save also reports all other progress.
    /// </summary>
    public static void ReportStanding()
    {
        // Attack, defence and health
        updatePropRank();
        ReportShelter(withProfile: false);
        UploadOwnRank();
        if (_toldSlot == Registry.SavePrefix)
            return;
        _toldSlot = Registry.SavePrefix;
        ReportProgress(Registry.Player, Registry.Account);
    }

    /// <summary>
    /// Sends the player's name when he goes on with another save that lies on this machine. If another player has taken
    /// the name since, the save forgets it.
    /// </summary>
    public static void TakeNameAlong(string name, Action goOn)
    {
        if (!IsName(name))
        {
            goOn();
            return;
        }
        SendName(
                name,
                isHis =>
                {
                    if (!isHis)
                        SaveUtil.LoseName();
                    goOn();
                },
                refused: goOn
            )
            .Unreached(goOn);
    }

    private static bool IsName(string name) => !PlayerName.IsMissing(name);

    /// <summary>Reports how far the player has come, but no times, and no scores that count for one day only.</summary>
    private static void ReportProgress(PlayerObj player, SysObj account)
    {
        const int FirstFloor = 1;
        if (player.HardestWon is { Chapter: > 0 } won)
            updateChapterRank(won.Difficulty, won.Chapter);
        Tell(ReportAbyss, player.AbyssFloorsPassed);
        Tell(ReportNightmareAbyss, player.NightmareAbyssFloorsPassed);
        Tell(ReportMine, account.NextMineFloor, nothing: FirstFloor);
        Tell(ReportNightmareMine, account.NextNightmareMineFloor, nothing: FirstFloor);
        Tell(updateAdventureScoreForRank, account.AdventureGame.getStarByType(GameAdventureObj.AllStars));
        Tell(updateGameSpaceScoreForRank, account.SpaceGame.curHighestScore);
        if (account.SeasonNumber > 0)
        {
            updateSeasonLevelForRank(withProfile: false);
            ReportHeadquartersFloor(withProfile: false);
        }
        updatePlayerTitle();
        if (IsName(player.playerName))
            SendProfile("displayName", player.playerName);

        static void Tell(Action<int> report, int reached, int nothing = 0)
        {
            if (reached > nothing)
                report(reached);
        }
    }
}
