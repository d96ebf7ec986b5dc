/*
 * Shows a quest of a server event with its progress and two prizes, and pays them out. init sets
 * the quest that State, Feature and Prizes-based drawing rely on, so it must come before a tap or
 * updateInfo. The button logic comes from QuestRow, which calls back into TakeReward or GoThere.
 * After a successful claim the row redraws itself and then tells the window.
 */
namespace EmberWilds;

/// <summary>A row with a quest of an event that the server sets up.</summary>
public abstract class ServerQuestRow : QuestRow, IEventRow
{
    private const int Rewards = 2,
        PictureOfSimple = 101;

    public Image rairty_img,
        quest_icon;
    public Label progress_txt;

    [Count(Rewards)]
    public Image[] reward_rarity_arr,
        reward_icon_arr;
    public Label point_1_txt,
        point_2_txt;

    public SceneObject doingTip;

    protected ServerEventQuest quest = null!;
    private Action? _callBack;

    /// <summary>
    /// Any RewardTaken other than 0 counts as claimed; MarkClaimed writes 1.
    /// </summary>
    protected sealed override ClaimState State =>
        Claim.StateOf(quest.IsReached, isClaimed: quest.RewardTaken != 0);
    protected sealed override int Feature => quest.Record.jump_type;
    protected sealed override string? Obstacle => ObstacleOnEvent;

    /// <summary>
    /// The picture number doubles as the difficulty: 101 gives a green frame and the simple title,
    /// any other number a blue frame and the ordinary one.
    /// </summary>
    protected bool IsSimple => quest.Record.imgId == PictureOfSimple;

    /// <summary>What this event calls its quests, such as "收集任务".</summary>
    protected abstract string Title { get; }
    protected abstract string Source { get; }
    protected abstract (string Key, int Count)[] Prizes { get; }

    protected abstract void Save();

    protected abstract void CloseWindow();

    /// <summary>
    /// Builds new objects on each read, so the items drawn and the items granted are separate
    /// instances.
    /// </summary>
    private List<CollectObj> Items => [.. Prizes.Select(prize => new CollectObj(prize.Key, prize.Count))];

    [PictureName]
    private static string Picture([CheckedWith("HolidayQuest.imgId")] int imgId) =>
        $"Res_Texture/achieve/{imgId}";

    public void SetCallBack(Action action) => _callBack = action;

    public void init(ServerEventQuest shown)
    {
        quest = shown;
        updateInfo();
    }

    public void updateInfo()
    {
        var row = quest.Record;
        ShowKey();
        doingTip.Active = State == ClaimState.Unearned;
        // The label sits on the tip's own object. It names the obstacle if there is one, and
        // otherwise says that the quest is under way.
        doingTip.Get<Label>().Text = ShortObstacle ?? "进行中";
        rairty_img.Art = ItemPictures.BagFrame(IsSimple ? Rarity.Green : Rarity.Blue);
        quest_icon.Art = Picture(row.imgId);
        quest_name_txt.Text = LangUtil.getStr(Title + (IsSimple ? "-简单" : "-普通"));
        quest_info_txt.Text = LangUtil.getStr(row.name, $"{row.value1}");
        // Progress is capped at the goal: 7 of 5 is shown as 5/5.
        progress_txt.Text = $"{Math.Min(quest.curProgress, row.value1)}/{row.value1}";
        new RewardSlots(reward_rarity_arr, reward_icon_arr, [point_1_txt, point_2_txt]).Show(
            Items.ConvertAll(item => item.AsPromised())
        );
    }

    protected sealed override void GoThere()
    {
        // The window closes first, because the check that follows asks about the HUD after
        // closing; the jump is skipped while the HUD is still aside for a window.
        CloseWindow();
        if (!Registry.Hud.IsAsideForWindow)
            Util.GoToFeature(quest.Record.jump_type);
    }

    protected sealed override void TakeReward()
    {
        // MarkClaimed is handed over as a callback, so the mark is saved as part of the claim and
        // not by this method.
        if (!Claim.MarkAndGrant(State, MarkClaimed, Items, Source))
            return;
        updateInfo();
        _callBack?.Invoke();
        Announce.Toast("领取成功");
    }

    private void MarkClaimed()
    {
        quest.RewardTaken = 1;
        Save();
    }
}
