/*
 * Prepares a talk point for its map: removes it, limits it for a visitor, or sets its signs, icon
 * and shared Registry flags for the owner. SetUp runs these steps in order and leaves early for
 * removed points and for visits. BeginDay later repeats only the sign, from the same CallsToday.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

// How a talk point is set up when its map begins
public partial class M_Can_Talk
{
    private const int LastLevelWithShiningMap = 19;

    /// <summary>
    /// Null means the facility has no daily sign and leaves it untouched, whereas false is passed
    /// on to ShowWorkOrCallSign. For bodo_shop a saved count that isn't a number gives true, as
    /// does "2"; "0" gives false.
    /// </summary>
    private bool? CallsToday =>
        Facility switch
        {
            rank => Registry.Account.ShelterLikesLeft > 0
                || Registry.Account.HallLikesLeft > 0
                || (PlayerLevel >= Consts.VisitsOpenAt && SaveUtil.LoadVisitsLeft().Exists(n => n > 0)),
            deep_hole_1000 => PlayerLevel >= Consts.AbyssOpensAt
                && Registry.RewardWindows is not { IsAbyssBeingSwept: true },
            Mi_Jing => PlayerLevel >= Consts.RealmsOpenAt
                && (Holds(ItemKey.HeadquartersMap) || Registry.Account.MeetingRealmTriesLeft > 0),
            Ji_Xian => PlayerLevel >= Consts.LimitChallengeOpensAt
                && Registry.Account.LimitChallengeTriesLeft > 0,
            change_coin => Registry.Account.CoinExchangesToday < Features.FreeCoinExchangesADay,
            bodo_shop => !int.TryParse(SaveUtil.loadBodoShopRefreshCount(), out int left) || left > 0,
            cai_hong => Registry.Account.RainbowTriesLeft > 0,
            tv_ad => Registry.Account.TelevisionAdvertsLeft > 0,
            _ => null,
        };

    public void BeginDay()
    {
        if (!Registry.IsVisiting && CallsToday is { } calls)
            ShowWorkOrCallSign(calls);
    }

    private static bool Holds([ItemKey] string key) => Registry.Player.Bag.getItemCount(key) > 0;

    /// <summary>
    /// Both levels are inclusive: from level 10 to 14 with an unused key, a player of level 14 gets
    /// true and one of level 15 false.
    /// </summary>
    private static bool IsNew(int firstLevel, int lastLevel, string onceKey) =>
        PlayerLevel >= firstLevel && PlayerLevel <= lastLevel && Util.HasNeverHappened(onceKey);

    private void SetUp()
    {
        // Without a once key the talk can't be used up, so the save isn't asked.
        bool isUsedUp = HasOnceKey && !Util.HasNeverHappened(lifeCanShowOnceKey);
        if (isUsedUp || (Registry.IsVisiting && IsOwnersAlone))
        {
            Object.Active = false;
            Object.Destroy();
            return;
        }
        updateSkin();
        if (Registry.IsVisiting)
        {
            SetUpForVisitor();
            return;
        }
        if (CallsToday is { } calls)
            ShowWorkOrCallSign(calls);
        SetUpFacility();
        // Only the system_use point lends its shine, so a system_repair point for the same
        // facility doesn't overwrite the shared reference.
        if (talkType == m_can_talk_type.system_use)
            LendShine();
        // Comes last, so a point that is hidden here has still set its Registry flags.
        if (IsWrongVersion || IsStillToCome)
            Object.Active = false;
    }

    private void SetUpForVisitor()
    {
        // One answer decides both signs: a facility closed to visitors shows neither.
        ShowSigns(talks: IsOpenToVisitors, worksOrCalls: IsOpenToVisitors);
        if (Facility == map)
            box?.Enabled = false;
        if (talkType == m_can_talk_type.system_repair)
            Object.Active = false;
    }

    private void SetUpFacility()
    {
        // A facility without a case needs nothing more here. Several cases write Registry flags
        // that outlive this method, so they assign false as well as true.
        switch (Facility)
        {
            case baseCiryInfo:
                Registry.IsPlayerNameless = PlayerName.IsMissing(Registry.Player.playerName);
                break;
            case camp_exit when !Registry.Player.OwnsShelter:
                WayAhead.LeadTo(Object);
                break;
            case deep_hole_1000 when PlayerLevel >= Consts.AbyssOpensAt:
                Object.Child("block")?.Active = false;
                break;
            case active_quest:
                const int Quests = Consts.SpecialQuestsOpenAt;
                Registry.AreSpecialQuestsNew = IsNew(Quests, lastLevel: Quests + 4, "SysIsUse_avQuest");
                break;
            case Mi_Jing:
                const int Realms = Consts.RealmsOpenAt;
                Registry.AreSecretRealmsNew = IsNew(Realms, lastLevel: Realms + 4, "SysIsUse_MiJing");
                if (Registry.AreSecretRealmsNew)
                    WayAhead.LeadTo(Object);
                break;
            case Ji_Xian:
                const int Limit = Consts.LimitChallengeOpensAt;
                Registry.IsLimitChallengeNew = IsNew(Limit, lastLevel: Limit + 1, "SysIsUse_JiXian");
                if (Registry.IsLimitChallengeNew)
                    WayAhead.LeadTo(Object);
                break;
            case map:
                // Shines only while the full number of daily archery tries is left; a single spent
                // try is enough to keep it dark.
                Registry.IsWorldMapShining =
                    PlayerLevel <= LastLevelWithShiningMap
                    && Registry.Account.ArcheryTriesLeft == DailyTries.Archery;
                Successor?.Active = true;
                Open(isOpen: true);
                break;
            case rock_level_up:
                // The bench opens two levels before GemsOpenAt, but counts as new only from
                // GemsOpenAt on.
                Open(PlayerLevel >= Consts.GemsOpenAt - 2);
                Registry.IsGemBenchNew = IsNew(Consts.GemsOpenAt, LastLevelWithNewGems, GemsUsed);
                break;
            case game_clear_three:
                // Successor is the opposite of the icon: it is active while the game is switched
                // off.
                Successor?.Active = !Registry.IsMechUpdateOut;
                showTalkIcon(Registry.IsMechUpdateOut);
                break;
            case game_2048:
                showTalkIcon(Registry.IsCoreUpdateOut);
                break;
            case game_airPlane:
                showTalkIcon(Registry.IsWingUpdateOut);
                break;
        }
    }

    /// <summary>
    /// Keeps icon and collider in step, so a closed facility neither shows the icon nor leaves its
    /// box enabled.
    /// </summary>
    private void Open(bool isOpen)
    {
        showTalkIcon(isOpen);
        box?.Enabled = isOpen;
    }

    private void LendShine()
    {
        if (Facility == motor)
            Registry.MotorcycleShine = NewShine;
        else if (Facility == kuang_zuan_jing_ji)
            Registry.DrillShine = NewShine;
        else if (Facility == fa_mu_ji)
            Registry.LumberMachineShine = NewShine;
    }
}
