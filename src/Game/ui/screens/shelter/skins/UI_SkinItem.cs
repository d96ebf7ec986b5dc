namespace EmberWilds;

/// <summary>One look in the workshop's list. It is bought, made and put on here.</summary>
public class UI_SkinItem : Component, IChoosable, ITouched
{
    private static readonly Colour Unowned = new(0.55f, 0.52f, 0.62f);

    public SkinItemObj skinItemObj = null!;

    /// <summary>The tickets that the question for a free make is about.</summary>
    public CollectObj? curUseFreeItem;
    public Image picture;
    public Label skinName,
        ruleTitle,
        ruleText,
        tip;
    public SceneObject choose_img,
        lock_icon,
        useBtn;

    /// <summary>How far it is towards its ultimate form, as <see cref="SkinRules.StageTowardsUltimate"/> counts; 0 for all looks that have none.</summary>
    public int isSuper => SkinRules.StageTowardsUltimate(skinItemObj);

    /// <summary>His level or the shelter's is too low for it: only tickets can make it.</summary>
    public bool IsLocked => skinItemObj is { OwnedStage: 0, IsUnlocked: false };

    /// <summary>Its next step, with tickets or with what the bag holds.</summary>
    public bool CanBeMade =>
        SkinRules.NextStep(skinItemObj) is { } step
        && (checkHasFreeQuan() != null || (!IsLocked && SkinRules.MaterialsFor(step).AreHeld));

    private GDESkinRootData Record => skinItemObj.Record;

    public void init(SkinItemObj skin)
    {
        (skinItemObj, curUseFreeItem) = (skin, null);
        useBtn.OnClick(useBtnClick);
        updateInfo();
    }

    public void updateInfo()
    {
        picture.Art = ShelterLooks.Of(Record.group, Record.no);
        picture.Tint = IsLocked ? Unowned : Colour.White;
        lock_icon.Active = IsLocked;
        SkinTexts.Name(skinName, skinItemObj);
        (ruleTitle.Text, ruleText.Text) = SkinTexts.Rule(skinItemObj);
        (tip.Text, tip.Tint) = SkinTexts.Tip(skinItemObj, CanBeMade);
        useBtn.Active = skinItemObj is { OwnedStage: > 0, IsWorn: false };
    }

    public void OnClick() => selectThis();

    public void selectThis()
    {
        Audio_Util.Play("ui_click");
        Choose();
        ItemSlot.ClosePreview();
    }

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenShelterSkin, this);
        Registry.ShelterWindows.showSkinInfo(this);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void useBtnClick(SceneObject? btn) => useThisNow();

    public void useThisNow()
    {
        var skins = Registry.Account.Skins;
        skins.Wear(skinItemObj);
        skins.saveAllSkinInfo();
        Map_999_skin_main.Here?.updateSkinNow(Record.group);
        selectThis();
        Registry.ShelterWindows.refreshSkinListView();
        Cheer.Bounce(Registry.ShelterWindows.skinInfoImg);
        Announce.Toast("使用成功");
        // These looks may mark the player's name, which others see
        if (Record.group == SkinGroup.Ranking && isSuper > 0)
            MyHttpUtil.updatePlayerTitle();
    }

    /// <summary>The tickets that would make its next step free; none when they are too few.</summary>
    public CollectObj? checkHasFreeQuan() =>
        SkinRules.TicketOf(Record.rarity) is { } key
        && Registry.Player.Bag.getItem(key) is { } tickets
        && tickets.count >= SkinRules.TicketsFor(skinItemObj)
            ? tickets
            : null;

    /// <summary>Asks whether the player wants to pay gold for the look's next step.</summary>
    public void buyThisItem()
    {
        if (SkinRules.NextStep(skinItemObj) is not { } step)
            return;
        int price = SkinRules.Price(step);
        if (Registry.Player.Bag.goldCount < price)
            Registry.Hud.OfferCharge(price);
        else
            Registry.Hud.Confirm(ConfirmKind.BuySkin, price);
    }

    /// <summary>The player has agreed: he pays the gold, and gets the look's next step.</summary>
    public void buySkinSucc() =>
        SaveUtil.AllOrNothing(() =>
        {
            if (SkinRules.NextStep(skinItemObj) is not { } step)
                return;
            if (
                !new Price(SkinRules.Price(step), Currency.Gold).Pay(
                    purpose: "购买外观" + Record.name + "终极版"
                )
            )
                return;
            Acquire("购买成功");
            Registry.ShelterWindows.updateSkinMoneyCount();
        });

    /// <summary>False when it only asks whether tickets shall be used.</summary>
    public bool makeThisItem()
    {
        curUseFreeItem = checkHasFreeQuan();
        if (curUseFreeItem is { } tickets)
        {
            Registry.Hud.Confirm(ConfirmKind.MakeSkinWithTickets, text: Util.getItemNameTxt2(tickets.Record));
            return false;
        }
        SaveUtil.AllOrNothing(() =>
        {
            if (
                !IsLocked
                && SkinRules.NextStep(skinItemObj) is { } step
                && SkinRules.MaterialsFor(step).Take()
            )
                makeSkinSucc(paysWithTickets: false);
        });
        return true;
    }

    /// <summary>The materials are taken, or the tickets will be: he gets the look's next step.</summary>
    public void makeSkinSucc(bool paysWithTickets) =>
        SaveUtil.AllOrNothing(() =>
        {
            if (SkinRules.NextStep(skinItemObj) == null || (paysWithTickets && !TakeTickets()))
                return;
            Acquire("制作成功");
            Registry.Player.GrowthQuests.CountDeed(GoldQuestKind.MakeSkin);
            Announce.To(() => Registry.Hud?.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Skins));
        });

    public void getAndFireEffectNow() => SkinRewards.Give(Record, isUltimate: isSuper == SkinRules.Ultimate);

    private bool TakeTickets()
    {
        var tickets = curUseFreeItem;
        curUseFreeItem = null;
        return tickets != null && new Materials([new(tickets.Key, SkinRules.TicketsFor(skinItemObj))]).Take();
    }

    private void Acquire(string toast)
    {
        bool isUltimate = ++skinItemObj.OwnedStage == SkinRules.Ultimate;
        skinItemObj.checkUnLock();
        if (isUltimate)
        {
            useThisNow();
            Broadcast(Rarity.Red, $"终极外观:{Record.name}终极版");
            if (Registry.Account.OfferSale(SaleKind.ShelterSkin))
                Registry.Hud.ShowSpecialOffer();
        }
        else if (isSuper == SkinRules.Owned)
            Broadcast(Rarity.Orange, $"橙色外观:{Record.name}");

        int rarity = isUltimate ? Rarity.Red : Record.rarity;
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.OwnSkin, count: 1, thing: rarity);
        Registry.Account.Skins.saveAllSkinInfo();
        getAndFireEffectNow();
        Registry.Player.Titles.NoteChange(TitleKind.PlacesWithTopSkin);

        Registry.ShelterWindows.CelebrateSkin();
        Registry.ShelterWindows.refreshSkinListView(); // others may lack now what this one has taken
        Registry.ShelterWindows.showSkinInfo(this);
        Announce.Toast(toast);
        Audio_Util.Play("ui_talent_level_up");
    }

    private static void Broadcast(int rarity, string look) =>
        MyHttpUtil.TellEveryone(
            thing: null,
            NoticeKind.Feat,
            $"激活了{Util.getColorByRarity(rarity)}【{look}】[-]"
        );
}
