namespace EmberWilds;

// What using an item means, kind by kind
public partial class V_Gameing_UI_Root
{
    /// <summary>The sub-type of the ticket that resets the player's talents.</summary>
    private const int PlayersTicket = 1;

    /// <summary>The sub-type of the ticket that resets the follower's talents.</summary>
    private const int FollowersTicket = 2;

    /// <summary>The sub-type of the season token that outlasts its season.</summary>
    private const int LastingToken = 1;

    /// <summary>The cell of the item that was last used from the bag: it shows the wait for the next.</summary>
    public UI_BagItem? curBagUseItemJs;
    public BoxFinds boxFinds;

    /// <summary>True when it was used, or has no use.</summary>
    /// <param name="withoutBagsWait">The bag's wait between two uses doesn't hold.</param>
    public bool useOneBagItem(CollectObj? collectObj, UI_BagItem? cell, bool withoutBagsWait)
    {
        if (collectObj is not { count: > 0 } item || (!withoutBagsWait && timeCanBagUseCdTip >= 0))
            return false;
        if (RewardWindows.is_view_sotre_room_now)
        {
            RewardWindows.MoveBetweenBagAndStore(item, cell);
            return false;
        }
        return item.Record.type switch
        {
            ItemKind.Healing or ItemKind.Food or ItemKind.Water => ConsumeFrom(cell, item, withoutBagsWait),
            ItemKind.Weapon or ItemKind.Equipment => Wear(item, cell),
            ItemKind.BodyTool => FitBodyTool(item, cell),
            ItemKind.Kit => FitKit(item, cell),
            ItemKind.Box => OpenBox(item, cell),
            ItemKind.Pet => OfferAsMaterial(item),
            ItemKind.TalentResetTicket => AskToResetTalents(item),
            ItemKind.ExperienceCard => DoubleExperience(item),
            ItemKind.SeasonToken => RedeemToken(item),
            ItemKind.StaminaMeal => DrinkStamina(item),
            ItemKind.SeasonTicket => GoToPassPurchase(),
            _ => true,
        };
    }

    /// <summary>Why the use key of an item's card would only say no; null when it does what it says.</summary>
    private string? RefusalToUse(CollectObj item) =>
        RewardWindows.is_view_sotre_room_now ? V_Gameing_UI_Root_2.RefusalToMove(item)
        : item.IsUnidentified ? null
        : item.Record.type switch
        {
            ItemKind.Healing or ItemKind.Food or ItemKind.Water => RefusalToConsume(item.Record.type),
            ItemKind.Weapon or ItemKind.Equipment => RefusalToWear(item),
            ItemKind.ExperienceCard when HasDoubleExperience => "已有同类物品在使用中",
            ItemKind.SeasonToken when IsOutOfSeason(item) => "需要在指定赛季中使用",
            ItemKind.StaminaMeal when IsRested => "体力已满",
            ItemKind.TalentResetTicket when LacksFollower(item) => "当前未携带追随者",
            ItemKind.Pet => RefusalToOffer(item),
            ItemKind.Core when !item.IsCoreFitted => CoreWindows.ShownSlots.RefusalToFit(item),
            _ => null,
        };

    private static bool HasDoubleExperience =>
        Registry.Player.Buffs.getOneBuff(BuffKind.DoubleExperience) != null;

    private static bool IsRested => Registry.Stamina >= Consts.MostStamina;

    private static bool IsInSeason(CollectObj token) => token.SeasonOfToken == Registry.Account.SeasonNumber;

    private static bool IsOutOfSeason(CollectObj token) =>
        !IsInSeason(token) && token.Record.subType != LastingToken;

    private static bool LacksFollower(CollectObj ticket) =>
        ticket.Record.subType == FollowersTicket && (Registry.Follower ?? Registry.SecondFollower) == null;

    /// <summary>The use key of the card: it serves the cell, pet or core that the card shows.</summary>
    private void UseShownItem(int times)
    {
        var item = Registry.ItemOnCard!;
        if (Registry.ChosenCell is { } cell && cell.Item == item)
        {
            for (int i = 0; i < times && item.count > 0; i++)
                cell.useThisItem(isOneOfSeveral: times > 1);
        }
        else if (item.Record.type == ItemKind.Core)
            itemInfoUseCoreBtnClick();
        else if (item is { Record.type: ItemKind.Pet, IsLocked: true })
            Announce.Toast(V_PET_SYS_UI.LockedPet);
        else if (item.Record.type == ItemKind.Pet)
            useOneBagItem(item, cell: null, withoutBagsWait: true);
    }

    private static void DeployShownPet() => Registry.ChosenPet?.useThisPet();

    /// <summary>Medicine that the game has chosen gives way to a better one; what the player has chosen stays.</summary>
    private static bool IsOnQuickKey(CollectObj item) =>
        item == Registry.Player.ChosenFood
        || item == Registry.Player.ChosenDrink
        || (item == Registry.Player.HealingItem && Registry.Player.HasChosenHealingItem);

    private void PutOnQuickKey()
    {
        var item = Registry.ItemOnCard!;
        if (item.count < 1) // a follower has taken the last one meanwhile, and the key would stay dead
        {
            Refuse("已无该物品", seconds: 2);
            return;
        }
        switch (item.Record.type)
        {
            case ItemKind.Healing:
                updateQBtn(Registry.Player.HealingItem = item);
                Registry.Player.HasChosenHealingItem = true;
                SaveUtil.saveQuickQKey();
                break;
            case ItemKind.Food:
                updateFoodKeyBtn(Registry.Player.ChosenFood = item);
                SaveUtil.saveQuickFoodKey();
                break;
            case ItemKind.Water:
                updateWaterKeyBtn(Registry.Player.ChosenDrink = item);
                SaveUtil.saveQuickWaterKey();
                break;
        }
        itemInfoSetQuickQBtn.Object.Active = false;
        Announce.Toast("设置成功！");
    }

    private bool ConsumeFrom(UI_BagItem? cell, CollectObj item, bool withoutBagsWait)
    {
        if (!Consume(item, withoutBagsWait))
            return false;
        ShowWaitOn(cell);
        return true;
    }

    private void ShowWaitOn(UI_BagItem? cell)
    {
        if (curBagUseItemJs is { Exists: true } before)
            before.UI_CD.Value = 0;
        curBagUseItemJs = cell;
    }

    private static void UseUpOne(CollectObj item)
    {
        item.count--;
        Registry.Player.ApplyAndSaveUseOf(item);
    }

    private bool OpenBox(CollectObj box, UI_BagItem? cell)
    {
        int number = box.Record.subType;
        ShowWaitOn(cell);
        timeCanBagUseCdTip = Consts.const_delay_use_item_default_cd;
        UseUpOne(box);
        var content = DropUtil.openBox(number);
        int? quest = number switch
        {
            >= BoxKind.BluePet and <= BoxKind.RedPet => EventQuestKind.OpenPetBox,
            >= BoxKind.BlueStone and <= BoxKind.RedStone => EventQuestKind.OpenStoneBox,
            _ => null,
        };
        if (quest is { } kind)
        {
            Registry.Player.NewServerEvent?.CountDeed(kind, count: 1, number);
            Registry.Player.ThemeDays?.CountDeed(kind, count: 1, number);
        }
        // Rolled before it is saved with the bag
        if (content.Record is { type: ItemKind.Weapon or ItemKind.Equipment, rarity: Rarity.Orange })
            content.RollQuality(
                box.Record.rarity == Rarity.Orange ? OrangeSource.FromOrangeBox : OrangeSource.FromBox
            );
        Registry.Player.Bag.Gain(content, sourceInServerLog: "开箱子", goesToFrontOfBag: true);
        boxFinds.Add(content);
        return true;
    }

    private bool OfferAsMaterial(CollectObj pet)
    {
        if (RefusalToOffer(pet) is { } refusal)
        {
            Announce.Toast(refusal, seconds: 1);
            return false;
        }
        var materials = PetCentre.Pet_level_up_m_list;
        if (!materials.Contains(pet))
            materials.Add(pet);
        PetCentre.fillPetLevelUpM();
        PetCentre.updateOverPet();
        RewardWindows.petCloseBtnClick();
        return false;
    }

    private string? RefusalToOffer(CollectObj pet) =>
        pet.IsLocked ? V_PET_SYS_UI.LockedPet
        : PetCentre.Pet_level_up_m_list is [var first, ..]
        && PetSynthesis.RarityUpToRed(first) != PetSynthesis.RarityUpToRed(pet)
            ? "必须与已添加的宠物品质相同"
        : null;

    private bool AskToResetTalents(CollectObj ticket)
    {
        if (ticket.Record.subType == PlayersTicket)
            Confirm(ConfirmKind.ResetTalents);
        else if (LacksFollower(ticket))
            Refuse("当前未携带追随者", seconds: 2);
        else if (ticket.Record.subType == FollowersTicket)
            Confirm(ConfirmKind.ResetFollowerTalents);
        return true;
    }

    private bool DoubleExperience(CollectObj card)
    {
        if (HasDoubleExperience)
            return Refuse("无法使用，已有同类物品在使用中", seconds: 3);
        Registry.Player.addBuff(new BuffObj(BuffKey.DoubleExperience, BuffObj.SecondsOfRecord));
        UseUpOne(card);
        showErrTxt(LangUtil.getStr("已经激活双倍经验卡"));
        return true;
    }

    private bool RedeemToken(CollectObj token)
    {
        if (IsOutOfSeason(token))
            return Refuse("无法使用，需要在指定赛季中使用", seconds: 3);
        bool raisesLevel = IsInSeason(token) && !Registry.Account.SeasonLevel.IsLast;
        var worth = new CollectObj(
            raisesLevel ? ItemKey.PassExperience : ItemKey.PassPoints,
            token.Record.point
        );
        Registry.Player.Bag.Gain(worth, PlayerItemListObj.NotInServerLog);
        token.count = 0;
        Registry.Player.ApplyAndSaveUseOf(token);
        return true;
    }

    private bool DrinkStamina(CollectObj drink)
    {
        if (IsRested)
            return Refuse("体力已满", seconds: 3);
        UseUpOne(drink);
        Audio_Util.Play("player_drink_water", Registry.Hero.Object, SipVolume);
        return true;
    }

    private bool GoToPassPurchase()
    {
        Registry.OpensPassSale = true;
        LeaveBag();
        Announce.To(() => passBtnClick());
        return false;
    }

    /// <summary>Tells the player the reason, and is always false.</summary>
    private bool Refuse(string reason, float seconds)
    {
        showErrTxt(LangUtil.getStr(reason), seconds);
        return false;
    }
}
