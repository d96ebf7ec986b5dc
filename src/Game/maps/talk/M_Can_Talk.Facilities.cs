/*
 * Holds the building blocks from which the Use methods put together a facility's action, and
 * UseOfFacility, which picks one. The helpers mostly return an Action to be run later, and wrap
 * one another: HidingTodaysSign and FirstUse both build on Both. Null means "not mine" to the
 * chain of Use methods, while Nothing means "handled, without effect".
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class M_Can_Talk
{
    private const int LastLevelWithNewMap = 30;
    private const string MapUsed = "SysIsUse_bigMap";
    private const string GemsUsed = "SysIsUse_RockLevelUp";

    /// <summary>
    /// Inclusive: with IsNew's lower bound at GemsOpenAt, the bench can count as new for six
    /// levels.
    /// </summary>
    private const int LastLevelWithNewGems = Consts.GemsOpenAt + 5;
    private static int PlayerLevel => Registry.Player.curLevel;

    /// <summary>The <see cref="GiverKind"/> of a person who gives quests; null for all others.</summary>
    private int? NpcQuests =>
        Facility switch
        {
            r_od_azev => GiverKind.Adventure,
            v_av_ived_orod => GiverKind.Archery,
            d_id_ere => GiverKind.Forest,
            d_oro_zid => GiverKind.Headquarters,
            d_ad_ivor => GiverKind.Mine,
            live_chapter_quest => GiverKind.Survival,
            _ when talkType == m_can_talk_type.story_talk => StoryEnding.QuestsOf(story_id),
            _ => null,
        };

    /// <summary>The number of a person with new-year quests; null for all others.</summary>
    private int? NewYearQuests =>
        Facility is >= new_year_npc_1 and <= new_year_npc_8 ? Facility - new_year_npc : null;

    private static void Nothing() { }

    private static Action Saying(string text, float seconds) => () => Announce.Toast(text, seconds);

    /// <summary><paramref name="question"/> is a <see cref="ConfirmKind"/>.</summary>
    private static Action Asking(int question) => () => Registry.Hud.Confirm(question);

    /// <summary>
    /// Compares the level now, when the action is chosen; the refusal is a format whose {0} becomes
    /// the required level.
    /// </summary>
    private static Action From(int level, string refusal, float seconds, Action open) =>
        PlayerLevel >= level ? open : Saying(LangUtil.getStr(refusal, $"{level}"), seconds);

    /// <summary>
    /// Runs first directly, then passes open to Announce.To.
    /// </summary>
    private static Action Both(Action first, Action open) =>
        () =>
        {
            first();
            Announce.To(open);
        };

    /// <summary>Opens a facility, and hides its sign.</summary>
    private Action HidingTodaysSign(Action open) => Both(() => ShowWorkOrCallSign(false), open);

    private Action OnceForVisitors(Action open) => Registry.IsVisiting ? HidingTodaysSign(open) : open;

    /// <summary>
    /// Up to and including lastLevel, using the facility also ends its novelty: the shine goes out,
    /// the key is saved and the shared flag is cleared. Every facility other than map clears
    /// IsGemBenchNew, so a new caller needs a branch of its own.
    /// </summary>
    private Action FirstUse(int lastLevel, string onceKey, Action open) =>
        PlayerLevel > lastLevel
            ? open
            : Both(
                () =>
                {
                    NewShine?.Active = false;
                    Util.MarkAsHappened(onceKey);
                    if (Facility == map)
                        Registry.IsWorldMapShining = false;
                    else
                        Registry.IsGemBenchNew = false;
                },
                open
            );

    private Action UseOfFacility() => UseInShelter() ?? UseInCamp() ?? UseElsewhere() ?? Nothing;

    private void OfferVisitorsAdvert()
    {
        // Refuses before the gift list is built. Otherwise talkOverCallBack goes along as
        // whenTaken, to switch this point off.
        if (Registry.Account.VisitedTelevisionAdvertsLeft < 1)
        {
            Announce.Toast("次数不足，请等待明日恢复", seconds: 3);
            return;
        }
        List<CollectObj> gifts =
        [
            new(ItemKey.Glue, 3),
            new(ItemKey.BuildingMaterial, 6),
            new(ItemKey.Gold, 50),
        ];
        Registry.Hud.AdvertGiftWindow.open_normal_ad(
            gifts,
            AdvertKind.VisitedTelevision,
            whenTaken: talkOverCallBack
        );
    }
}
