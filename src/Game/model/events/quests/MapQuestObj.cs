namespace EmberWilds;

/// <summary>The three small quests of a chapter's map: two collections and the way out. They last until the visit ends.</summary>
public partial class MapQuestObj
{
    /// <summary>A script can write this word in place of an item's key when the player has won the map.</summary>
    private const string Passed = "map_over";

    private const int LastQuest = 3;

    private const int Reward = 680,
        Consolation = 480;

    private readonly MapGoal[] _goals = [new(number: 1), new(number: 2)];
    public IReadOnlyList<MapGoal> Collections => _goals;
    private string _wayOut = "";

    public int map_over;

    public ref int TimesPassed => ref map_over;

    /// <summary><paramref name="difficulty"/> isn't used.</summary>
    public void setCurMapQuest(int mapId, int difficulty = Difficulty.Normal)
    {
        TimesPassed = 0;
        _wayOut = MapGoals.WayOut(mapId);
        foreach (var goal in _goals)
        {
            if (MapGoals.Of(mapId, goal.Number) is { } next)
                goal.Set(next);
            goal.Restart();
        }
        for (int i = 1; i <= LastQuest; i++)
            Paint(i, isDone: false);
        updateProTxt();
    }

    /// <summary>Goes on with the visit after the player has quit: what he had collected counts, and isn't paid again.</summary>
    public void Resume()
    {
        foreach (var goal in _goals)
        {
            goal.Count = ChapterTraces.CountOf(goal.Trace);
            if (goal is { IsOpen: false, IsUnpaid: true })
                ShowPaid(goal);
        }
        updateProTxt();
    }

    /// <param name="count">How many items; 0 counts as one.</param>
    public void check_map_quest_pro(string itemKey, int count)
    {
        if (itemKey == Passed)
            TimesPassed++;
        else if (Array.Find(_goals, g => g.IsOpen && g.Key == itemKey) is { } goal)
            ChapterTraces.NoteCount(goal.Trace, goal.Count += Math.Max(1, count));
        else
            return;
        updateProTxt();
    }

    public void updateProTxt()
    {
        if (TimesPassed >= 1)
            return;
        foreach (var goal in _goals)
        {
            if (goal.IsOpen)
                Write(goal.Number, goal.Text);
            else if (goal.IsUnpaid)
                Pay(goal);
        }
        Write(LastQuest, $"任务3: {_wayOut}(0/1)");
    }

    private static void Pay(MapGoal goal)
    {
        ShowPaid(goal);
        GiveCoins(Reward, $"地图任务{goal.Number}");
        Announce.News($"任务{goal.Number}已完成，获得奖励硬币x{Reward}");
    }

    private static void ShowPaid(MapGoal goal)
    {
        goal.IsPaid = true;
        Paint(goal.Number, isDone: true);
        Write(goal.Number, $"任务{goal.Number}已完成，获得硬币x{Reward}");
    }

    /// <summary>Pays for the way out, and gives a small consolation for each unfinished collection.</summary>
    /// <param name="beatBoss">True when the player has beaten the boss. False when he leaves by an exit.</param>
    public void overQuest(bool beatBoss)
    {
        TimesPassed++;
        int left = 0;
        foreach (var goal in _goals.Where(g => g.IsUnpaid))
        {
            left++;
            Write(goal.Number, $"任务{goal.Number}未完成，获得硬币x{Consolation}");
        }
        Paint(LastQuest, isDone: true);
        Write(LastQuest, $"任务3已完成，获得硬币x{Reward}");
        string consolation = left == 0 ? "" : $"（未完成{left}个任务，获鼓励奖x{Consolation * left}硬币）";
        string news = $"任务3已完成，获得硬币x{Reward} {consolation}";
        if (beatBoss)
            Announce.News(news);
        else
            Announce.To(() => Registry.Hud?.TellOnArrival(news));
        GiveCoins(Reward + Consolation * left, "地图任务3");
    }

    private static void GiveCoins(int count, string sourceInServerLog) =>
        EventRewards.Give(new CollectObj(ItemKey.Coins, count), sourceInServerLog);

    private static void Write(int quest, string text) => Registry.RewardWindows?.ShowMapQuest(quest, text);

    private static void Paint(int quest, bool isDone) =>
        Registry.RewardWindows?.ShowMapQuestDone(quest, isDone);
}
