/*
 * Runs the window in which accessories are merged. The chosen stacks in stone_level_up_m_list are
 * the one source for the bench, the verdict and the result shown; curSelectStoneOverFor8 adds the
 * pink kind for red materials. selectStoneOverFor8 previews the result, and stoneLevelUpClick
 * checks the verdict and runs MergeStones, which makes the accessory and empties the list.
 * initStoneLevelUp wires the buttons before any of this can be clicked.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject stone_level_up_Main,
        stone_level_up_close_btn,
        stone_level_up_help_btn,
        stone_level_up_one_key_btn,
        stone_level_up_btn,
        stone_level_up_reward_btn,
        stone_level_up_reward_btn_tip,
        stone_level_up_note,
        stone_level_up_tar_select_main,
        stone_level_up_one_key_btn_guide_shine,
        stone_level_up_btn_guide_shine,
        stone_level_up_reward_btn_guide_shine;
    public MergeBench stone_level_up_bench;
    public Label stone_level_up_refusal;

    [Count(3)]
    public SceneObject[] stone_level_up_tar_select_btn_arr,
        stone_level_up_tar_select_gou_arr;

    /// <summary>The stacks that are chosen for the merge, all of one rarity.</summary>
    public List<CollectObj> stone_level_up_m_list = [];

    /// <summary>Which of the three pink accessories a merge of red ones makes, from 1.</summary>
    public int curSelectStoneOverFor8 = 1;

    /// <summary>
    /// Worked out at each read, so it follows the list without being updated.
    /// </summary>
    private MergeVerdict StoneVerdict => Merge.JudgePieces(StoneMerge.Pieces(stone_level_up_m_list));

    private WindowDoor StoneMergeDoor =>
        new(
            stone_level_up_Main,
            stoneLevelUpCloseBtnClick,
            Door.OpensWhileNoneIsOpen,
            Sound: "ui_open_achieve"
        );

    public void initStoneLevelUp()
    {
        stone_level_up_bench.Bind(clickStoneLevelUpM, closeOneStoneM);
        stone_level_up_close_btn.OnClick(stoneLevelUpCloseBtnClick);
        stone_level_up_help_btn.OnClick(stoneLevelUpHelpClick);
        stone_level_up_one_key_btn.OnClick(stoneOneKeyClick);
        stone_level_up_btn.OnClick(stoneLevelUpClick);
        // The pieces are counted inside the lambda, so each call judges the materials of that
        // moment.
        stone_level_up_btn.RefusesFor(
            () => Merge.Refusal(StoneMerge.Pieces(stone_level_up_m_list), measure: "件", noun: "配件"),
            stone_level_up_refusal
        );
        stone_level_up_reward_btn.OnClick(stoneLevelUpRewardBtnClick);
        // Each pass has its own index, so the three buttons pass 1, 2 and 3.
        foreach (var (index, key) in stone_level_up_tar_select_btn_arr.Index())
            key.OnClick(_ => selectStoneOverFor8(index + 1));
    }

    public void openStoneLevelUp()
    {
        var hud = Registry.Hud;
        // Opening works as a toggle: when the window is open already and the change of windows is
        // past, the same call closes it.
        if (hud.IsPastWindowChange && StoneMergeDoor.IsOpen)
            stoneLevelUpCloseBtnClick();
        else if (StoneMergeDoor.Open())
        {
            resetStoneLevelUp();
            stone_level_up_one_key_btn.RefusesUnlessItFills(
                () => Registry.Player.Bag.PickStonesToMerge(),
                () => stone_level_up_m_list,
                nothing: "没有空闲的配件"
            );
            hud.WeekCardWindow.ShowKeysToIt();
            checkStoneMakeGuidShine();
            ShowStoneMakeReward();
        }
    }

    public void stoneLevelUpCloseBtnClick(SceneObject? btn = null)
    {
        // The accessory list is closed first, even if the merge window then stays open. The
        // materials are dropped only when that window closes.
        stoneListCloseClick();
        if (StoneMergeDoor.Close(btn))
            resetStoneLevelUp();
    }

    public void stoneLevelUpHelpClick(SceneObject? btn) =>
        Registry.RewardWindows.ShowHelp(HelpTopic.StoneMerge);

    public void updateOverStone()
    {
        // SureResult reads the first stack, so an empty list must not get through. Other materials
        // also set the pink choice back to the first.
        if (stone_level_up_m_list.Count > 0)
            selectStoneOverFor8(choice: 1);
    }

    /// <param name="result">The accessory that the merge makes; null when only its rarity is sure.</param>
    public void updateStoneOverItemShow(CollectObj? result, int rarity)
    {
        // The three pink kinds are offered only while red materials lie ready, not for a pink
        // result whose materials are spent.
        OfferPinkKinds(rarity == Rarity.Pink && stone_level_up_m_list.Count > 0);
        if (result == null)
            stone_level_up_bench.ShowUnknown(rarity, noun: "配件", ("", ""));
        else
            stone_level_up_bench.Show(result, StoneMerge.Effects(result));
    }

    /// <param name="choice">From 1.</param>
    public void selectStoneOverFor8(int choice)
    {
        curSelectStoneOverFor8 = choice;
        // The choice counts from 1 and the ticks from 0: choice 2 lights the tick at index 1 and
        // puts out the others.
        foreach (var (index, tick) in stone_level_up_tar_select_gou_arr.Index())
            tick.Active = choice == index + 1;
        // Needs at least one stack. A single stack or red materials give a sure key; several
        // stacks of a lower rarity give null, and then only the rarity, one above that of the
        // materials, is shown.
        string? key = StoneMerge.SureResult(stone_level_up_m_list, choice);
        var result = key == null ? null : new CollectObj(key, count: 1);
        updateStoneOverItemShow(result, stone_level_up_m_list[0].Record.rarity + 1);
    }

    public void stoneLevelUpClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        // An empty bench and one with too few pieces get different messages; only a verdict of
        // Ready starts the merge.
        if (stone_level_up_m_list.Count == 0)
            Announce.Toast("请先添加材料", seconds: 1);
        else if (StoneVerdict != MergeVerdict.Ready)
            Announce.Toast("材料不足", seconds: 1);
        else
            SaveUtil.AllOrNothing(MergeStones);
    }

    private void OfferPinkKinds(bool isOffered)
    {
        stone_level_up_tar_select_main.Active = isOffered;
        // The notes take the place of the pink choice, so one of the two is always shown.
        stone_level_up_note.Active = stone_level_up_bench.over_note.Object.Active = !isOffered;
    }

    private void MergeStones()
    {
        // Make reads the stacks and takes the copies from the bag, so the list can be cleared only
        // afterwards.
        var result = StoneMerge.Make(stone_level_up_m_list, curSelectStoneOverFor8);
        stone_level_up_m_list.Clear();
        // With the list empty, this shows the finished accessory and hides the pink choice, even
        // if the result is pink.
        updateStoneOverItemShow(result, result.Record.rarity);
        stone_level_up_bench.Succeed();
        // Make can raise BestStoneMerged, on which both the guide and the reward mark depend, so
        // they are refreshed last.
        checkStoneMakeGuidShine();
        stone_level_up_reward_btn_tip.Active = HasStoneMakeReward;
    }
}
