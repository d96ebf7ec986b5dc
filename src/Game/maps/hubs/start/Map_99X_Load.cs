using System.Text.Json;

namespace EmberWilds;

/// <summary>Starts the shelter or the camp: decorates it, shows the pets, and asks the server for news.</summary>
public partial class Map_99X_Load : Component
{
    /// <summary>From this day of a server on, the game asks it for events. The day of the server's opening is day 1.</summary>
    public const int FirstDayOfEvents = 4;
    private const int DayOfWeeksRanking = 8,
        FriendRequestsAsked = 40,
        DifficultyOfGraveyard = Difficulty.Hard;

    private const float ListenAgainSeconds = 30;
    private const string GraveyardSeen = "mig001";

    public Base_City_Type base_City_Type;

    public Map_998_food[] food_998_group_arr = [];

    /// <summary>The merchant of the camp; null in the shelter, where he never comes.</summary>
    public Map_998_trip_shop? map_998_trip_shop;

    public M_Can_Talk? mail;

    /// <summary>The keeper of the shelter's graveyard.</summary>
    public M_Can_Talk? shou_mu_ren;

    /// <summary>The material for skins that lies here once a day, until the player takes it.</summary>
    public SceneObject? dailySkinMCanPick;

    /// <summary>A second material for skins, for players who have the survivor 哼哼 in their shelter.</summary>
    public SceneObject? dailySkinMCanPick2;
    public SceneObject? dailySkinMDontPick;
    public SceneObject? otherBaseShow;

    /// <summary>This component on the map where the player is; null outside the hubs.</summary>
    public static Map_99X_Load? Here => Registry.CurrentMap?.Object.FindBelow<Map_99X_Load>();

    private static int KeepersStory =>
        Registry.Player.Reached.Difficulty < DifficultyOfGraveyard ? StoryId.GraveKeeperAtFirst
        : Util.HasNeverHappened(GraveyardSeen) ? StoryId.GraveKeeperOnGraveyard
        : StoryId.GraveKeeperAfterGraveyard;

    private bool IsShelter => base_City_Type == Base_City_Type.baseCity;

    public void getFriendListSucc(JsonElement reply)
    {
        if (reply.Has("list") && reply.GetProperty("list").GetArrayLength() > 0)
            Announce.To(() => Registry.ShelterWindows?.openFriendNewIcon());
    }

    protected override void Start()
    {
        // A map can be shown without an account
        if (Registry.Player == null)
            return;
        if (IsShelter)
            Dress();
        if (Registry.IsVisiting)
            ReceiveVisitor();
        else
        {
            AskForNews();
            After(ListenAgainSeconds, AskForNewsOfOthers, realTime: true);
        }
        shou_mu_ren?.story_id = KeepersStory;
        MyHttpUtil.getRequestFriendList(getFriendListSucc, FriendRequestsAsked);
        Registry.Hud?.hideUiLoadingAnim();
        if (IsShelter)
            ShowPets();
        PlanJobs();
    }

    protected override void Update()
    {
        if (IsShelter && IsOwnHoliday)
            jie_ri_npc?.Active = true;
    }

    /// <summary>Plans tasks that run even if the player has left by then.</summary>
    private static void PlanJobs()
    {
        if (Build_Set.is_qa_test_version)
            Timeline.Plan(seconds: 3, GiveTestersBiscuit);
        if (
            Registry.ServerDay >= DayOfWeeksRanking
            && Registry.Player.NewServerEvent.day7_rank_reward_has_get == 0
        )
            // One place of the ranking is enough, since every reply also has the player's own place
            Timeline.Plan(seconds: 2, () => MyHttpUtil.getRank(MailWeeksRank, "new_server_score", places: 1));
        Timeline.Plan(seconds: 2, Registry.Player.NewServerEvent.AskForSecondWeeksPlace);
    }

    private static void MailWeeksRank(JsonElement reply) =>
        Announce.To(() => Registry.Hud?.NewServerWindow?.getJiFenRankSuccForMail(reply));

    private static void GiveTestersBiscuit()
    {
        Registry.Player.Bag.Gain(
            new CollectObj(ItemKey.Biscuit, 1),
            PlayerItemListObj.NotInServerLog,
            isTold: false,
            goesToFrontOfBag: true
        );
        SaveUtil.saveNormalEquipList();
        SaveUtil.saveNormalWeaponList();
    }

    private void ReceiveVisitor()
    {
        Registry.Account.ShelterShop.genNewShopList(isOwn: false);
        otherBaseShow?.Active = true;
    }

    private void AskForNews()
    {
        dailySkinMCanPick?.Active = false;
        dailySkinMDontPick?.Active = false;
        MyHttpUtil.getNotice(HearNotice, getNoticeTimeErr);
        if (Registry.ServerDay < FirstDayOfEvents)
            return;
        MyHttpUtil.getFestival();
        MyHttpUtil.AskForVendingMachine();
        MyHttpUtil.getBlessingData();
    }
}
