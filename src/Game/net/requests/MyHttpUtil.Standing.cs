namespace EmberWilds;

// How far the player has come, told anew: a server that has gone back to an older database doesn't know it
public static partial class MyHttpUtil
{
    /// <summary>The save slot whose progress this game has told.</summary>
    private static string _toldSlot = "";

    /// <summary>Rank and shelter were told when they were reached, but a game that ended right then left others with the ones before.</summary>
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

    /// <summary>For who goes on with a former role: others see the name that the server knows. Somebody else may have it by now.</summary>
    /// <param name="goOn">Is called when the server has answered, or can't.</param>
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

    /// <summary>What earns a place for good. Times and the scores of a day are in no save.</summary>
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
