/*
 * Dismantles many unwanted pieces at once. bagDelAllClick opens a window that asks for
 * confirmation, and its two setting buttons change the limits for rarity and level, after which
 * ShowDismantleAll redraws the preview. The OK button runs bagDelAllNow, which puts the same
 * limits to each cell, then redraws the bag and saves. The limits are kept in curDelAllRarity and
 * _dismantlesLowOnly, so they outlast the window.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiBagDelAllTwiceAlert;
    public Button uiBagDelAllBtn;

    public Button uiBagDelAllOkBtn,
        uiBagDelAllOffBtn;

    public Button uiBagDelAllRaritySetBtn;
    public Button uiBagDelAllLevelSetBtn;

    public Label uiBagDelAllRarityShowTxt,
        uiBagDelAllLevelShowTxt,
        uiBagDelAllCountTxt;

    /// <summary>The first pieces that would be dismantled.</summary>
    [Count(7)]
    public Image[] uiBagDelAllFrames,
        uiBagDelAllIcons;

    /// <summary>
    /// The rarity limit. The preview passes it to IsUnwanted and the deed passes it to
    /// DismantleIfUnwanted, so both go by the same choice.
    /// </summary>
    public int curDelAllRarity = Rarity.Blue;

    /// <summary>True while gear that the player can't wear yet is spared.</summary>
    private bool _dismantlesLowOnly;

    private WindowDoor DismantleAllDoor =>
        new(uiBagDelAllTwiceAlert, uiBagDelAllOffBtnClick, Door.ClosesOnBackKey, Sound: "ui_alert");

    public void bagDelAllClick(SceneObject? btn)
    {
        closeItemInfo();
        UI_BagItem.Choose(cell: null);
        DismantleAllDoor.Open();
        ShowDismantleAll();
    }

    /// <summary>
    /// Also called by closeBag, without a button, so that this window doesn't outlive the bag.
    /// </summary>
    public void uiBagDelAllOffBtnClick(SceneObject? btn = null) => DismantleAllDoor.Close(btn);

    public void uiBagDelAllOkBtnClick(SceneObject? btn)
    {
        bagDelAllNow();
        DismantleAllDoor.Close(btn);
    }

    public void uiBagDelAllRaritySetBtnClick(SceneObject? btn)
    {
        curDelAllRarity = BagRules.NextRarity(curDelAllRarity, Registry.Player.curLevel);
        ShowDismantleAll();
    }

    public void uiBagDelAllLevelSetBtnClick(SceneObject? btn)
    {
        _dismantlesLowOnly = !_dismantlesLowOnly;
        ShowDismantleAll();
    }

    public void bagDelAllNow()
    {
        // The count comes from doing the work: DismantleIfUnwanted acts on each cell and its
        // answer is counted, so running this query a second time would not be a mere recount.
        int count = ShownBagCells
            .ToArray() // a copy, since dismantled pieces leave the list
            .Count(cell => cell.DismantleIfUnwanted(_dismantlesLowOnly, curDelAllRarity));
        // With nothing dismantled the bag is unchanged, so the redraw and the save are skipped.
        if (count == 0)
        {
            Announce.Toast("无可分解的装备。", seconds: 1);
            Audio_Util.Play("ui_error");
            return;
        }
        updateBagNow();
        SaveUtil.SavePlayerItemList();
        Audio_Util.Play("ui_del");
        Announce.Toast(LangUtil.getStr("成功分解{0}件装备，获得分解材料", $"{count}"), seconds: 6);
    }

    private void WireDismantleAll()
    {
        uiBagDelAllBtn.OnClick(bagDelAllClick);
        uiBagDelAllOkBtn.OnClick(uiBagDelAllOkBtnClick);
        uiBagDelAllOffBtn.OnClick(uiBagDelAllOffBtnClick);
        uiBagDelAllRaritySetBtn.OnClick(uiBagDelAllRaritySetBtnClick);
        uiBagDelAllLevelSetBtn.OnClick(uiBagDelAllLevelSetBtnClick);
    }

    /// <summary>
    /// Has to follow each change of a limit, or the count and the frames would show other pieces
    /// than OK takes.
    /// </summary>
    private void ShowDismantleAll()
    {
        var (word, words) = BagRules.RarityWords(curDelAllRarity);
        uiBagDelAllRaritySetBtn.Text = LangUtil.getStr(word);
        uiBagDelAllRarityShowTxt.Text = LangUtil.getStr(words);
        uiBagDelAllRaritySetBtn.Caption!.Tint = uiBagDelAllRarityShowTxt.Tint = Util.getColor32ByRarity(
            curDelAllRarity
        );
        uiBagDelAllLevelSetBtn.Text = LangUtil.getStr(_dismantlesLowOnly ? "低" : "全");
        uiBagDelAllLevelShowTxt.Text = LangUtil.getStr(
            _dismantlesLowOnly ? "低于自身级别装备" : "全部级别装备"
        );

        // False sorts before true, so the descending order puts stronger pieces first, and rarity
        // decides only among equals: a stronger piece of low rarity comes before a weaker one of
        // high rarity.
        var doomed = ShownBagCells
            .Where(cell => cell.Item.IsUnwanted(_dismantlesLowOnly, curDelAllRarity))
            .OrderByDescending(cell => cell.IsStronger)
            .ThenByDescending(cell => cell.Item.Record.rarity)
            .ToList();
        uiBagDelAllOkBtn.Refuses = doomed.Count == 0;
        int stronger = doomed.Count(cell => cell.IsStronger);
        uiBagDelAllCountTxt.Text =
            stronger > 0
                ? LangUtil.getStr("将分解{0}件装备，其中{1}件比身上的强", $"{doomed.Count}", $"{stronger}")
                : LangUtil.getStr("将分解{0}件装备", $"{doomed.Count}");
        // With 3 pieces and 7 frames, frames 0 to 2 show pieces and 3 to 6 are blanked, which
        // wipes what an earlier setting left there. With 20 pieces only the first 7 are shown,
        // though the count above covers all 20.
        for (int i = 0; i < uiBagDelAllFrames.Length; i++)
        {
            if (i < doomed.Count)
                ItemSlot.Show(uiBagDelAllFrames[i], uiBagDelAllIcons[i], doomed[i].Item);
            else
                ItemSlot.Blank(uiBagDelAllFrames[i], uiBagDelAllIcons[i]);
        }
    }
}
