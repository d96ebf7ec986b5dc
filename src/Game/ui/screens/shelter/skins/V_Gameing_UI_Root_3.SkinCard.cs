namespace EmberWilds;

// The chosen look on its stage, with what it does and what it costs
public partial class V_Gameing_UI_Root_3
{
    public Image skinInfoImg,
        skinMakeTicketIcon,
        skinLeftMakeTicketIcon;
    public Widget skinBurst;
    public Label skinInfoName,
        skinInfoEffect,
        skinPriceTxt,
        skinTipTxt,
        skinNoteTxt;

    /// <summary>The gold that the player has.</summary>
    public Label skinGoldTxt;
    public Label skinLeftMakeTicketCount;
    public SceneObject skinSuperGroup,
        skinSuperArrow,
        skinSuperRays,
        skinThreeTicketTip;

    /// <summary>Makes a look that can't be bought.</summary>
    public Button skinMakeBtn;

    /// <summary>Makes a look that can also be bought, beside the key that buys it.</summary>
    public Button skinLeftMakeBtn;
    public Button skinBuyBtn;

    [Count(3)]
    public Label[] skinSuperEffectArr;

    [Count(6)]
    public Image[] skinMaterialRarityArr,
        skinMaterialIconArr;

    [Count(6)]
    public Label[] skinMaterialNumArr;

    /// <summary>Says which of the two numbers is which.</summary>
    public SceneObject skinMaterialNote;

    private MaterialCells SkinMaterials => new(skinMaterialRarityArr, skinMaterialIconArr, skinMaterialNumArr);

    public void showSkinInfo(UI_SkinItem row)
    {
        var skin = row.skinItemObj;
        ShelterLooks.Stand(skinInfoImg, ShelterLooks.Of(skin.group, skin.Record.no));
        SkinTexts.Name(skinInfoName, skin);
        ShowSkinEffects(row);

        var step = SkinRules.NextStep(skin);
        var tickets = step == null ? null : row.checkHasFreeQuan();
        var materials = step != null && tickets == null && !row.IsLocked ? SkinRules.MaterialsFor(step) : null;
        SkinMaterials.Show(materials);
        skinMaterialNote.Active = materials != null;
        skinTipTxt.Text = step != null ? "" : LangUtil.getStr(skin.IsWorn ? "使用中" : "未使用");
        skinTipTxt.Tint = skin.IsWorn ? SkinTexts.Green : SkinTexts.Blue;
        skinNoteTxt.Text =
            tickets != null ? LangUtil.getStr("使用{0}制作，不消耗材料", Util.getItemNameTxt2(tickets.Record))
            : row.IsLocked ? SkinTexts.Condition(skin.Record)
            : "";
        ShowSkinKeys(row, step, tickets);
        skinMakeBtn.Usable = skinLeftMakeBtn.Usable = row.CanBeMade;
    }

    /// <summary>The price is drawn anew with the purse, since it turns red when that is too light.</summary>
    public void updateSkinMoneyCount()
    {
        Purse.ShowNamed(skinGoldTxt, Currency.Gold);
        if (Registry.ChosenShelterSkin is { } chosen)
            showSkinInfo(chosen);
    }

    public void skinBuyBtnClick(SceneObject? btn) => Registry.ChosenShelterSkin?.buyThisItem();

    public void skinMakeBtnClick(SceneObject? btn) => Registry.ChosenShelterSkin?.makeThisItem();

    public void CelebrateSkin() => Cheer.Flash(skinInfoImg, skinBurst);

    private void ShowSkinEffects(UI_SkinItem row)
    {
        var skin = row.skinItemObj;
        skinInfoEffect.Text = SkinTexts.Effect(skin.Record);
        // isSuper tells how far the look is towards its ultimate form: NoStage also for an owned look that has none
        skinInfoEffect.Object.Active = row.isSuper != SkinRules.Ultimate;
        skinSuperGroup.Active = row.isSuper != SkinRules.NoStage;
        skinSuperArrow.Active = row.isSuper == SkinRules.Owned;
        skinSuperRays.Active = row.isSuper == SkinRules.Ultimate;
        foreach (var (i, label) in skinSuperEffectArr.Index())
        {
            var effect = skin.superBaseList?.ElementAtOrDefault(i);
            label.Object.Active = effect != null;
            label.Text = effect == null ? "" : SkinTexts.Effect(effect);
        }
    }

    private void ShowSkinKeys(UI_SkinItem row, GDESkinRootData? step, CollectObj? tickets)
    {
        int price = step == null ? 0 : SkinRules.Price(step);
        bool isForSale = price >= 1,
            isUpgrade = row.isSuper == SkinRules.Owned;
        skinMakeBtn.Object.Active = step != null && !isForSale;
        skinLeftMakeBtn.Object.Active =
            skinBuyBtn.Object.Active =
            skinGoldTxt.Object.Parent!.Active =
                isForSale;
        skinLeftMakeBtn.Text = LangUtil.getStr(isUpgrade ? "制作升级" : "制作");
        skinBuyBtn.Text = LangUtil.getStr(isUpgrade ? "金币升级" : "购买");
        skinPriceTxt.Text = isForSale
            ? LangUtil.getStr("价格:{0}金币", new Price(price, Currency.Gold).Text)
            : "";
        skinBuyBtn.Refuses = !new Price(price, Currency.Gold).IsAffordable;
        skinThreeTicketTip.Active = isForSale && isUpgrade && tickets == null;
        skinLeftMakeTicketCount.Text = ItemSlot.Times(SkinRules.TicketsFor(row.skinItemObj));
        skinMakeTicketIcon.Object.Active = skinLeftMakeTicketIcon.Object.Active = tickets != null;
        if (tickets != null)
            skinMakeTicketIcon.Art = skinLeftMakeTicketIcon.Art = ItemPictures.OnFloor(tickets);
    }
}
