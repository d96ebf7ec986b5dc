using System.Globalization;

namespace EmberWilds;

/// <summary>The row of a daily quest in the list.</summary>
public class UI_QuestItem : Component, IChoosable
{
    public QuestObj questObj = null!;
    public Image rairty_img,
        quest_icon;
    public Label questName,
        questTask,
        progress_txt;
    public SceneObject choose_img,
        hasOverTip,
        doingTip,
        new_icon,
        takenCard;
    public Button jump_btn;

    /// <summary>Whether the row's button leads to a feature, which jump_type names.</summary>
    private bool Leads => questObj.Record.jump_type >= 1;

    private string? Obstacle => Util.ObstacleTo(questObj.Record.jump_type);

    [PictureName]
    public static string Picture([CheckedWith("111..130")] int imgId) => $"Res_Texture/achieve/{imgId}";

    public void init(QuestObj questObj)
    {
        this.questObj = questObj;
        jump_btn.OnClick(jump_btn_click);
        Object.OnClick(_ => Select());
        updateInfo();
    }

    public void updateInfo()
    {
        var quest = questObj.Record;
        bool isOver = questObj.IsReached,
            isTaken = questObj.RewardTaken != 0;
        jump_btn.Object.Active = !isOver && Leads;
        jump_btn.Refuses = Leads && Obstacle != null;
        doingTip.Active = !isOver && !Leads;
        hasOverTip.Active = isOver && !isTaken;
        new_icon.Active = questObj.canGetReward();
        takenCard.Active = isTaken;
        rairty_img.Art = ItemPictures.BagFrame(quest.rariry);
        quest_icon.Art = Picture(quest.imgId);
        progress_txt.Text =
            $"{LangUtil.getStr("进度:")} {Math.Min(questObj.curProgress, questObj.Goal)}/{questObj.Goal}";
        questName.Text = NameOf(questObj, chapterName: "通关第{0}章一次");
        bool isNameEnough = quest.type == DailyQuestKind.ClearGivenChapter;
        questTask.Text = isNameEnough ? "" : QuestGiver.Task(LangUtil.getStr(quest.desc));
    }

    /// <param name="chapterName">The text that names the chapter, for a quest that asks for a certain one.</param>
    public static string NameOf(QuestObj quest, string chapterName) =>
        quest.Record.type == DailyQuestKind.ClearGivenChapter
            ? LangUtil.getStr(chapterName, Number(quest.Chapter))
            : LangUtil.getStr(quest.Record.name, Number(quest.Goal));

    public void jump_btn_click(SceneObject? btn)
    {
        if (!Leads)
            return;
        Audio_Util.Play("ui_click");
        if (Obstacle is { } reason)
        {
            Announce.Toast(reason);
            return;
        }
        Registry.ShelterWindows.questCloseBtnClick();
        Util.GoToFeatureFor(questObj.Chapter, questObj.Record.jump_type);
    }

    public void closeNewTip() => new_icon.Active = false;

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    private void Select()
    {
        if (Registry.ChosenDailyQuest == this)
            return;
        Audio_Util.Play("ui_click");
        Registry.ShelterWindows.ChooseQuest(this);
    }

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
