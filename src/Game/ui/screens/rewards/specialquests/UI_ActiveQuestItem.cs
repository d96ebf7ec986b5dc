/*
 * Draws a special quest with its rewards and weekdays, and for today's quests the button and the
 * tries left. init binds the row to a quest and a place, and updateInfo redraws it from the
 * account whenever the tries may have changed. The place decides which tries count: they are
 * stored by place in the list, not by quest, so the order of the list matters.
 */
namespace EmberWilds;

/// <summary>The row of a special quest.</summary>
public partial class UI_ActiveQuestItem : Component
{
    /// <summary>How many tries are left before the first try, and before the second one. The third costs no stamina.</summary>
    private const int Fresh = 3,
        LastPaid = 2;
    private const int QuestsADay = 2,
        Cost = 5,
        Rewards = 4,
        OpenLevel = Consts.SpecialQuestsOpenAt,
        LevelsThatNoteFirstUse = 3;
    private static readonly string[] Days = ["一", "二", "三", "四", "五", "六", "日"];

    public Image chapter_icon,
        chapter_rarity;
    public Label chapter_name,
        chapter_desc,
        goBtnTxt;

    public Label healTxt;
    public Label times_count_lbl;
    public Label open_info_lbl;
    public Button goBtn;
    public SceneObject goBtnAlertPoint,
        healIcon,
        todayCard;

    [Count(Rewards)]
    public Image[] reward_frames,
        reward_icons;

    [Count(Rewards)]
    public Label[] reward_counts;

    public ActiveQuestObj activeQuestObj = null!;

    /// <summary>The place in the list, from 0. Today's quests come first.</summary>
    public int list_idx;

    private bool IsToday => list_idx < QuestsADay;
    private static bool IsOpen => Registry.Player.curLevel >= OpenLevel;

    /// <summary>
    /// Null means that the player may go. The level is tested before the tries, so a player below
    /// it is told the level and not that the tries are used up.
    /// </summary>
    private string? Refusal =>
        !IsOpen ? LangUtil.getStr("{0}级开启特殊任务", $"{OpenLevel}")
        : Tries <= 0 ? "次数不足"
        : null;

    /// <summary>
    /// A reference into the account's own data, so Tries-- in PayTry changes the stored number.
    /// updateInfo and the button's refusal test ask IsToday before they read it.
    /// </summary>
    private ref int Tries => ref Registry.Account.SpecialQuestTriesLeft[list_idx];

    public void init(ActiveQuestObj activeQuestObj, int place)
    {
        (this.activeQuestObj, list_idx) = (activeQuestObj, place);
        goBtn.OnClick(clickGoBtn);
        // Passed as a function, so the answer follows the tries and the level without another
        // init.
        goBtn.RefusesWhile(() => IsToday && Refusal != null);
        updateInfo();
    }

    public void updateInfo()
    {
        var quest = activeQuestObj.Record;
        var rewards = RewardSlots.Read(quest.reward_1_str, quest.reward_2_str, quest.reward_3_str);
        // Fills the slot after the quest's own rewards: up to three from the record and this one
        // fit the four slots.
        rewards.Add(new CollectObj(ItemKey.PetFood, count: 1));
        new RewardSlots(reward_frames, reward_icons, reward_counts).Show(rewards);
        // The pet food was added last, so this blanks its count, wherever it landed.
        reward_counts[rewards.Count - 1].Text = "";
        ItemSlot.Show(chapter_rarity, chapter_icon, rewards[0]);
        chapter_name.Text = $"{LangUtil.getStr("任务")}: {LangUtil.getStr(quest.name)}";
        chapter_desc.Text = LangUtil.getStr(quest.desc);
        todayCard.Active = goBtn.Object.Active = IsToday;
        healIcon.Active = IsToday && Tries > 0;
        open_info_lbl.Object.Active = !IsToday;
        // Weekdays count from 1 and Days from 0: a FirstWeekday of 3 reads Days[2], 三. A value
        // outside 1 to 7 would throw.
        open_info_lbl.Text = LangUtil.getStr(
            $"周{Days[activeQuestObj.FirstWeekday - 1]}周{Days[activeQuestObj.SecondWeekday - 1]}开放"
        );
        times_count_lbl.Text = "";
        if (!IsToday)
            return;
        // Keeps a stored number outside 0 to 3 from showing; a 5 would read as 3.
        int tries = Math.Clamp(Tries, 0, Fresh);
        goBtnTxt.Text = tries switch
        {
            LastPaid => "快速探索",
            1 => $"看{Consts.AdvertWord}\n额外探索一次",
            _ => "前 往",
        };
        times_count_lbl.Text = IsOpen ? $"次数: {tries}" : LangUtil.getStr("{0}级开启", $"{OpenLevel}");
        // With 3 or 2 tries left the label says -5, with 1 or 0 it says -0, which matches what
        // clickGoBtn takes.
        healTxt.Text = tries >= LastPaid ? $"-{Cost}" : "-0";
        goBtnAlertPoint.Active = Refusal == null;
    }
}
