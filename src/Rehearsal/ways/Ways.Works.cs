/*
 * Leads to the windows of the shelter's facilities: research, machines, skins and shops. Research,
 * Machine and Looks each fix a layout and the Mid account, and leave page and steps to the caller.
 * Having turns a change of the player or the stored save into a setup that runs when the session
 * is prepared, and ways in the other topics use it as well. The methods at the end make such
 * changes, and those that alter research or skins also save them.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>At this level the motorcycle needs six materials for a level-up; up to level 40 it needs fewer.</summary>
    private const int MotorcycleLevel = 44;

    private static Way[] Works =>
        [
            Research("ready") with
            {
                Needs = Having(ReadyForResearch),
            },
            Research("locked", "UI_ScienceItem[23]"),
            Research("running") with
            {
                Needs = Having(_ =>
                    SaveUtil.saveWorkScience("science1_1", Registry.LastServerTime.AddHours(1))
                ),
            },
            Machine("repair", new Step(session => session.Talk(Wreck(System_Name_All.science)))) with
            {
                Needs = Having(player =>
                {
                    // The facility is made unopened first, so that there is a wreck to talk to;
                    // then the player gets the materials that its repair card asks for.
                    Session.MakeUnopened(System_Name_All.science);
                    GiveMaterials(player, Materials.Of(MachineCard.OfRepair(System_Name_All.science)!.Record));
                }),
            },
            Machine("motorcycle", Step.Talk(System_Name_All.motor), "motorLevelUpBtn") with
            {
                Needs = Having(_ => SaveUtil.OpenFacility(System_Name_All.motor, level: MotorcycleLevel)),
            },
            Machine("drill", ShowMachine(System_Name_All.kuang_zuan_jing_ji)),
            Machine("lumber", ShowMachine(System_Name_All.fa_mu_ji)) with
            {
                Needs = Having(_ => SaveUtil.saveFaMuJiLevelUpEndTime(Registry.LastServerTime.AddSeconds(50))),
            },
            Looks("science", Step.Talk(System_Name_All.science), "skinBtn_science"),
            Looks("craftsman", Step.Talk(System_Name_All.npc_maker), "skinBtn_npc_maker", "UI_SkinItem[3]"),
            Looks("bed", Step.Talk(System_Name_All.sleep), "skinBtn_sleep"),
            Looks("pig", Step.Talk(System_Name_All.piggy_bag), "skinBtn_pig"),
            Looks("mail", Step.Talk(System_Name_All.shop), "skinBtn_shop", "skin_tab_arr[8]"),
            Looks("ultimate", Step.Talk(System_Name_All.shop), "skinBtn_shop", "UI_SkinItem[3]") with
            {
                Needs = Having(_ => Own(SkinGroup.Shop)),
            },
            new("confirm", Step.Talk(System_Name_All.sleep))
            {
                Page = "bed",
                Account = Account.Mid,
                CloseKey = "twiceCancelBtn",
            },
            new("shop", Step.Talk(System_Name_All.shop)) { Account = Account.Mid },
            new(
                "trip_shop",
                new Step(session => session.RunUntil(() => Registry.IsMerchantHere)),
                Step.Talk(System_Name_All.trip_shop)
            )
            {
                Account = Account.Camp,
                OnlyForItsAccount = true,
            },
            new("box_shop", BagKey, "box_shop_open_btn") { Account = Account.Mid },
        ];

    /// <summary>
    /// Talks to the facility before the given steps, unlike Machine and Looks, whose callers have
    /// to name the first step themselves.
    /// </summary>
    private static Way Research(string page, params Step[] steps) =>
        new("science", [Step.Talk(System_Name_All.science), .. steps]) { Page = page, Account = Account.Mid };

    private static Way Machine(string page, params Step[] steps) =>
        new("machine", steps) { Page = page, Account = Account.Mid };

    private static Way Looks(string page, params Step[] steps) =>
        new("skins", steps) { Page = page, Account = Account.Mid };

    /// <summary>
    /// Opens the window by a direct call, without talking to the machine on the map.
    /// </summary>
    private static Step ShowMachine(System_Name_All system) =>
        Step.Call(() => Registry.ShelterWindows.OpenWorks(system));

    /// <summary>
    /// Looks on the current map for the point that offers this facility's repair, and throws if
    /// there is none. It therefore has to be called from within a step, when the map is loaded, and
    /// not while the ways are being listed.
    /// </summary>
    private static M_Can_Talk Wreck(System_Name_All system) =>
        Registry
            .CurrentMap!.Object.AllBelow<M_Can_Talk>()
            .First(point => point.Facility == system && point.talkType == m_can_talk_type.system_repair);

    /// <summary>
    /// Sets the one Prepare of a copied setup, so a preparation that was there before is replaced
    /// and not joined. The given action runs later, with the session's player.
    /// </summary>
    private static Func<SessionSetup, SessionSetup> Having(Action<PlayerObj> prepare) =>
        setup => setup with { Prepare = prepare };

    /// <summary><see cref="Account.Mid"/> gets this level, since its usual one is too low.</summary>
    private static Func<SessionSetup, SessionSetup> HavingAtLevel(int levelOfMid, Action<PlayerObj> prepare) =>
        setup =>
            setup with
            {
                Level = setup.Account == Account.Mid ? levelOfMid : setup.Level,
                Prepare = prepare,
            };

    /// <summary>
    /// Puts the first research of the first column one level below OpeningLevel and hands over the
    /// materials for its next level, so that a single step of research is due and can be paid.
    /// </summary>
    public static void ReadyForResearch(PlayerObj player)
    {
        var first = player.Research.Columns["col0"][0];
        first.curLevel = ResearchRules.OpeningLevel - 1;
        // Has to follow the change of level, since the next cost depends on it, and to precede the
        // handing out of materials.
        first.FindNextCost();
        SaveUtil.SavePlayerScienceList(player.Research.Columns);
        GiveMaterials(player, ResearchRules.MaterialsFor(first));
    }

    /// <summary>
    /// Gives just the needs that are used up; a need that is merely checked isn't met by this. The
    /// gain is kept out of the server's log and isn't announced to the player.
    /// </summary>
    public static void GiveMaterials(PlayerObj player, Materials materials)
    {
        foreach (var need in materials.Needs.Where(need => need.IsUsedUp))
            player.Bag.Gain(new(need.Key, need.Amount), PlayerItemListObj.NotInServerLog, isTold: false);
    }

    /// <summary>
    /// Marks each skin of the group as owned at stage 1, wears the first and saves them all. The
    /// group must have at least one skin, or taking the first throws.
    /// </summary>
    private static void Own(int group)
    {
        var skins = Registry.Account.Skins;
        skins.getSkinListByGroup(group).ForEach(skin => skin.OwnedStage = 1);
        skins.Wear(skins.getSkinListByGroup(group)[0]);
        skins.saveAllSkinInfo();
    }
}
