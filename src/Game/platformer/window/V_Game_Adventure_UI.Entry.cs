/*
 * Takes the player from a clicked stamp to the level itself, by way of a panel that shows the
 * level's name and rewards. curSelectObj holds the choice while the panel is open, and
 * gameEnterBtnClick turns it into Registry.AdventureLevel. The scene is then started either by the
 * Hud or, between two levels, by the callback in onFinishSelected. Both ways note the level as
 * played first.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds;

public sealed partial class V_Game_Adventure_UI
{
    public SceneObject chapter_main;
    public Label chapterName,
        chapterDesc,
        chapterPay;
    public Button enter_map_btn,
        close_map_btn;

    /// <summary>Leads on to another level. Set only between two levels.</summary>
    public Action<string>? onFinishSelected;

    /// <summary>
    /// The callback doubles as the flag, so whoever clears it also ends the state between two
    /// levels.
    /// </summary>
    private bool IsBetweenLevels => onFinishSelected != null;

    private void WireEntry()
    {
        enter_map_btn.OnClick(gameEnterBtnClick);
        close_map_btn.OnClick(onCloseEnterMapPanel);
    }

    public void SetOnSelectSceneFinish(Action<string> onFinishSelected) =>
        this.onFinishSelected = onFinishSelected;

    public void onAdventureItemClick(UI_AdventureItem item)
    {
        if (item.baseData!.simpleState == AdventureObj.Closed || !IsThere(item.baseData))
        {
            Say(LangUtil.getStr("暂未开放"));
            return;
        }
        // Kept for gameEnterBtnClick, which has no other way to know which level the panel is
        // showing.
        curSelectObj = item.baseData;
        onOpenEnterMapPanel(curSelectObj);
    }

    public void onOpenEnterMapPanel(AdventureObj level)
    {
        chapter_main.Active = true;
        OpenWindows.Add(onCloseEnterMapPanel);
        string name = LangUtil.getStr("第{0}关", $"{level.Number}");
        chapterName.Text = name;
        chapterDesc.Text = LangUtil.getStr("进入{0}，收集所有螺钉！", name);
        chapterPay.Text = PayOf(level);
    }

    /// <summary>What quests pay for this level: once for passing it, and once for three stars.</summary>
    private static string PayOf(AdventureObj level)
    {
        int mode = IsDifficult ? MilestoneGiver.Difficult : MilestoneGiver.Simple;
        return string.Join("　", Pay("通关", GiverKind.Adventure), Pay("三星", GiverKind.AdventureStars));

        string Pay(string deed, int kind)
        {
            // The quest is built anew each time, so the text shows its present state. A reward
            // already taken is tested first and wins over "reached"; a quest that is neither gets
            // no state text.
            var quest = new NpcQuestObj(level, kind, mode);
            string state =
                quest.RewardTaken > 0 ? "已领取"
                : quest.IsReached ? "可领取"
                : "";
            string item = LangUtil.getStr(ClacUtil.ItemRecordToRead(quest.item1).name);
            return $"{LangUtil.getStr(deed)}：{item}×{quest.item1Count} {LangUtil.getStr(state)}";
        }
    }

    public void onCloseEnterMapPanel(SceneObject? btn)
    {
        // The enter button, the close button and OpenWindows can all lead here, so a call on a
        // closed panel must do nothing.
        if (!chapter_main.Active)
            return;
        chapter_main.Active = false;
        OpenWindows.Remove(onCloseEnterMapPanel);
    }

    public void gameEnterBtnClick(SceneObject? btn)
    {
        foreach (var line in Registry.Hud.buff_label_arr)
            line.Text = "";
        onCloseEnterMapPanel(btn);
        gameAdventureCloseBtnClick(btn);
        // Must precede updateCurSelectObjStatus, which reads the level from the Registry and not
        // from curSelectObj.
        Registry.AdventureLevel = curSelectObj;
        string scene = SceneOf(Registry.AdventureLevel!);
        // gameAdventureCloseBtnClick has just reset IsBetweenLevels, unless a script called this method while the window
        // was closed
        if (IsBetweenLevels)
        {
            onCallBackOnSelectFinish(scene);
            return;
        }
        updateCurSelectObjStatus();
        Registry.Hud.goToGameMap(scene, V_Gameing_UI_Root.Adventure);
    }

    private static string SceneOf(AdventureObj level) => SceneOf(level.Number);

    /// <summary>
    /// Two digits at least, so level 7 ends in "07" and level 12 in "12".
    /// </summary>
    [SceneName]
    private static string SceneOf([CheckedWith("1..45")] int level) =>
        $"{KorruSceneManager.LevelPrefix}{level:00}";

    /// <summary>Whether the level has been made.</summary>
    private bool IsThere(AdventureObj level) => World.Scenes.Exists(SceneOf(level));

    /// <summary>Notes the level as played, from the moment in which it is entered.</summary>
    public void updateCurSelectObjStatus()
    {
        var level = Registry.AdventureLevel!;
        // Remembered so that entering a level again, which changes nothing, doesn't write a save.
        var before = (level.simpleState, level.difficultState, adventureObj!.FurthestPage);
        if (IsDifficult)
            level.difficultState = AdventureObj.Played;
        else
            level.simpleState = AdventureObj.Played;
        // Pages count from 0 here: level 15 gives 14 / 15 = 0 and level 16 gives 1. The maximum
        // keeps an earlier level from lowering the value.
        adventureObj.FurthestPage = Math.Max(adventureObj.FurthestPage, (level.Number - 1) / LevelsOnPage);
        if (before != (level.simpleState, level.difficultState, adventureObj.FurthestPage))
            SaveUtil.saveGameAdventureData();
    }

    public void onCallBackOnSelectFinish(string sceneName)
    {
        updateCurSelectObjStatus();
        Clock.Scale = 1;
        KorruEngine.UIManager.Instance.MakeUIActive(beginsAnew: true);
        // The callback is taken out before it is called, so it runs once, and a new one that it
        // may set isn't wiped afterwards.
        var goOn = onFinishSelected;
        onFinishSelected = null;
        goOn?.Invoke(sceneName);
    }

    private void GoHome()
    {
        Clock.Scale = 1;
        // Cleared before leaving, so that IsBetweenLevels is false when the window is next opened
        // or closed.
        onFinishSelected = null;
        Registry.Hud.exitToGameMap(Landing.AtAdventure);
    }
}
