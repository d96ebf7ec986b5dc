/*
 * Draws one stage of the challenge and starts its fight. Init reads the stage's number from
 * data_key, derives colour and picture from it, and shows the button, the stamina sign or the
 * reason why the stage can't be entered yet. A click closes the window, takes stamina and a try
 * together, and goes to the map. The tries and the current chapter come from
 * Registry.StageChallenge, which must be set before a row is filled.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The row of one of the twenty stages: its rewards, and the button that leads there.</summary>
public sealed class UI_ActivityUpdateItem : Component
{
    private const int Rewards = 5,
        StagesOfPicture = 7,
        FirstPicture = 101;

    public HolidayUpdateObj data = null!;

    public int curChapter;
    public Label chapter_name_txt;
    public Image chapter_rarity,
        chapter_icon;

    [Count(Rewards)]
    public Image[] reward_items_rarity,
        reward_items_icon;

    [Count(Rewards)]
    public Label[] reward_items_count;

    public SceneObject readlyEnterObj;

    /// <summary>The sign with the stamina that an attempt costs.</summary>
    public SceneObject healObj;
    public Button enter_battle_btn;
    public Label laterTxt;

    public void Init(HolidayUpdateObj stage)
    {
        data = stage;
        curChapter = int.Parse(stage.data_key, CultureInfo.InvariantCulture);
        int rarity = RarityOf(curChapter);
        chapter_rarity.Art = ItemPictures.BagFrame(rarity);
        // Seven stages share a picture: 1 to 7 give 101, 8 to 14 give 102, and 15 to 20 give 103.
        chapter_icon.Art = Picture((curChapter - 1) / StagesOfPicture + FirstPicture);
        ItemSlot.Write(chapter_name_txt, LangUtil.getStr("第{0}章", $"{curChapter}"), rarity);
        updateUIShow();
        bool isCleared = stage.IsCleared;
        readlyEnterObj.Active = isCleared;
        bool isNext = curChapter == Registry.StageChallenge!.curChapter;
        enter_battle_btn.Object.Active = !isCleared;
        enter_battle_btn.Usable = isNext;
        enter_battle_btn.Refuses = Registry.StageChallenge.TriesLeft < 1;
        // The first reason that applies is shown, so a stage that isn't next names the chapter
        // before it even when no tries are left. Null means cleared or free to enter.
        string? obstacle =
            isCleared ? null
            : !isNext ? "先通关上一章"
            : enter_battle_btn.Refuses ? "今日次数已用完"
            : null;
        KeyRefusals.Tell(obstacle, laterTxt);
        // The null of a cleared stage must not show the cost, hence the extra test.
        healObj.Active = !isCleared && obstacle == null;
        enter_battle_btn.OnClick(enter_battle_btn_click);
    }

    public void updateUIShow()
    {
        var row = data.Record;
        new RewardSlots(reward_items_rarity, reward_items_icon, reward_items_count).Show(
            row.reward1,
            row.reward2,
            row.reward3,
            row.reward4,
            row.reward5
        );
    }

    /// <summary>Returns the rarity of a stage's row.</summary>
    public static int RarityOf(int stage)
    {
        // The rarity rises by one every three stages: 1 to 3 are Green, 4 to 6 one above.
        int steps = (stage - 1) / 3,
            rarity = Rarity.Green + steps;
        // Above Purple one is taken off, so the three stages after the first Purple ones are
        // Purple too, and the rise goes on from there.
        return rarity <= Rarity.Purple ? rarity : rarity - 1;
    }

    public void enter_battle_btn_click(SceneObject? btn)
    {
        var (challenge, window) = (Registry.StageChallenge!, Registry.StageChallengeWindow!);
        // Tested again at the click, since Init set the button's state when the row was filled.
        if (challenge.TriesLeft < 1)
        {
            Announce.Toast("次数不足，请等待明日恢复");
            return;
        }
        // Comes before the stamina check, so the window is closed also when the player is sent to
        // the choice for more stamina.
        window.closeActivityUpdatePanelBtnClick();
        if (Registry.Stamina < Stamina.ChapterCost)
        {
            Registry.Hud.openChoose(ChooseKind.StaminaShort, Stamina.ChapterCost);
            return;
        }
        // Nothing has been taken up to here, so both early returns cost the player neither stamina
        // nor a try.
        SaveUtil.AllOrNothing(() =>
        {
            Stamina.Spend(Stamina.ChapterCost);
            challenge.TriesLeft--;
            SaveUtil.SaveStageChallengeTries($"{challenge.TriesLeft}");
        });
        // Set before the trip, so that the stage is known by the time the map is entered.
        Registry.EventStageInFight = curChapter;
        Registry.Hud.goToMap(MapId.StageChallenge, Player_in_area_id.area0);
    }

    [PictureName]
    private static string Picture([CheckedWith("101..103")] int number) => $"Res_Texture/achieve/{number}";
}
