namespace EmberWilds;

public partial class V_Collect
{
    private const string DailySkinMaterial = "999_day_m_yuzhi";
    private const float RiseHeight = 0.3f,
        RiseSeconds = 0.5f,
        LeaveSeconds = 1;

    public static bool IsBagFull =>
        Registry.IsInSurvival
            ? Registry.Player.SurvivalBag.bag_count >= BagRules.SurvivalCellLimit
            : Registry.Player.Bag.CellsInUse >= BagRules.CellLimit;

    /// <summary>Puts the thing into the bag, unless it still flies or the bag is full.</summary>
    public void PickUpThis()
    {
        if (isPicking || Clock.Now < canPickTime || Item is not { } item)
            return;
        // There is no limit of weight, unless a script sets one
        if (!FindRoom() || !Registry.Player.checkWeightCanPick(item))
            return;
        if (Registry.IsInChapter)
            Registry.Player.MapQuest.check_map_quest_pro(item.Key, itemCount); // the count of a drop is 0, which the quests take for 1
        if (Object.Name == DailySkinMaterial)
            SaveUtil.saveDailySkinMCount(count: 1); // notes that today's material is taken
        if (IsPlaced)
            ChapterTraces.Add(Object);
        isPicking = true;
        box.Enabled = false;
        Registry.ItemsToFetch!.Remove(this);
        Leave(item.Record.rarity);
        ListedIn?.StrikeOff(item);
        PutIntoBag(item, isTold: true);
        WhenTaken?.Invoke();
        WhenTaken = null;
        if (ExistsOnce && !Registry.IsInSurvival)
            Util.MarkAsHappened(lifeCanPickOnceKey);
    }

    /// <summary>Takes along as many drops as the bag holds when the player leaves a place for good.</summary>
    /// <param name="leavesMap">
    /// Whether the player leaves the map. Drops in <see cref="LootList.Owed"/> are then left out, since he gets them
    /// anyway.
    /// </param>
    public static void TakeAllDrops(bool leavesMap = false)
    {
        var things = Registry.CurrentMap.Object.AllBelow<V_Collect>();
        foreach (var drop in things.Where(thing => thing is { IsSwitchedOn: true, IsPlaced: false }).ToList())
        {
            if (leavesMap && drop.IsOwed)
                continue;
            if (IsBagFull)
                break;
            drop.canPickTime = 0; // the thing may still be in the air
            drop.PickUpThis();
        }
        FloorLoot.Forget();
    }

    public static void TakeOwedLootAlong()
    {
        if (Registry.IsInSurvival)
            return;
        var lying = Registry.CurrentMap?.Object.AllBelow<V_Collect>().Where(thing => thing.IsOwed);
        foreach (var thing in lying?.ToList() ?? [])
            thing.Object.Active = false; // the player gets the thing at home now, and mustn't pick it up as well
        OwedLoot.BringHome();
    }

    private bool IsOwed => ListedIn == LootList.Owed;

    public static void WarnOfFullBag()
    {
        if (!IsBagFull)
            return;
        string refusal = Registry.IsInSurvival
            ? "你的生存背包已满，无法再拾取！"
            : "你的背包已满，无法再拾取！";
        Registry.Hud.ShowObstacle(LangUtil.getStr(refusal), seconds: 2);
        HeroWords.RemarkOn(HeroMoment.FullBag);
    }

    /// <summary>Warns the player when his bag is full or nearly so. Returns false when it is full.</summary>
    private static bool FindRoom()
    {
        WarnOfFullBag();
        return !IsBagFull;
    }

    /// <param name="isTold">Whether a line on the screen names the item.</param>
    public static void PutIntoBag(CollectObj item, bool isTold)
    {
        if (Registry.IsInSurvival)
        {
            Registry.Player.SurvivalBag.pickItem(item, isTold);
            return;
        }
        Registry.Player.Bag.Gain(item, PlayerItemListObj.NotInServerLog, isTold: isTold);
        Registry.Account.OneDayContest.CountPick();
        if (item.Record.rarity > Rarity.Orange)
            MyHttpUtil.TellEveryone(item, NoticeKind.ItemGained, whatHappened: "拾取获得");
        Registry.Player.Achievements.check_Achieve_pick_item_count();
        Registry.Player.DailyQuests.CountDeed(DailyQuestKind.PickUpItem);
    }

    /// <summary>Lets the thing rise and fade after it was taken.</summary>
    private void Leave(int rarity)
    {
        if (Registry.ShowsEffects)
            World.Effects.Play(RarityLight.FlashOf(rarity), sp.Position, ramp: RarityLight.RampOf(rarity));
        glow.Enabled = false;
        Object.Child(EpicShine)?.DestroyNow();
        World.Tweens.KillBelow(Object);
        World.Tweens.MoveY(Object, Position.Y + RiseHeight, RiseSeconds).Ease(Ease.OutCubic);
        World.Tweens.Fade(sp, toAlpha: 0, RiseSeconds).Ease(Ease.InCubic);
        After(LeaveSeconds, StaysPut || rarity > Rarity.Gold ? Object.Destroy : GoBack);
    }

    private void GoBack()
    {
        droper = null;
        UltimatePool.despawn(Object);
    }
}
