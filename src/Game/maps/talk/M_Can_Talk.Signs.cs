/*
 * Decides which signs hang over a talk point and switches them on or off. checkShowTipIcon is the
 * way in: for a facility it asks ShowsSignInsteadOfBubble, Calls and Shines in turn, where null
 * means that the sign is left as it is. RefreshOwnSigns then makes the exceptions of single
 * facilities, and RefreshQuestSign sets the sign for quest rewards. The steps write to the same
 * sign objects, so a later one overrides an earlier one and their order matters.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class M_Can_Talk
{
    /// <summary>
    /// The piggy bank calls 10800 seconds, or three hours, after its saved time: saved at 08:00, it
    /// calls from 11:00 on. If no time can be read, the comparison with null is false, so the sign
    /// is put out and not left alone.
    /// </summary>
    private const int SecondsUntilPiggyCalls = 10800,
        NewYearAskPercent = 29;

    /// <summary>
    /// Whether the facility shows its sign in place of the speech bubble; null if it never exchanges them.
    /// </summary>
    private bool? ShowsSignInsteadOfBubble =>
        Facility switch
        {
            science => Registry.ShelterWindows is { IsResearchRunning: true },
            baseCiryInfo => Registry.ShelterWindows is { IsShelterBeingRaised: true },
            kuang_zuan_jing_ji => Registry.ShelterWindows is { IsDrillBeingRaised: true },
            fa_mu_ji => Registry.ShelterWindows is { IsLumberMachineBeingRaised: true },
            quest => Registry.HasDailyQuestReward,
            survior_quest => Registry.HasMissionReward,
            monster_wave => Registry.ShelterRaid is { is_battle_ing: false, WavesNotYetLooted: > 0 },
            login_reward => Registry.ServerNow >= Registry.Account.NextLoginReward,
            _ => null,
        };

    /// <summary>Whether the facility's sign calls the player; null leaves the sign as it is.</summary>
    private bool? Calls =>
        Facility switch
        {
            motor => MotorCharges.Left(Registry.Account) > 0,
            mail => Reminders.HasMail,
            active_quest => PlayerLevel >= Consts.SpecialQuestsOpenAt
                && Registry.Account.SpecialQuestTriesLeft is not [<= 0, <= 0, ..],
            map => HasTryOnWorldMap,
            sleep => SaveUtil.loadSleepHealCount() > 0,
            piggy_bag => SavedTime(SaveUtil.loadPiggyTime())?.AddSeconds(SecondsUntilPiggyCalls)
                <= Registry.ServerNow,
            pet_gacha => Holds(ItemKey.PetTicket)
                || SavedTime(SaveUtil.NextFreePetDraw()) <= Registry.LastServerTime,
            stone_gacha => Holds(ItemKey.StoneTicket)
                || SavedTime(SaveUtil.NextFreeStoneDraw()) <= Registry.LastServerTime,
            game_clear_three => JewelsWait,
            game_2048 => PlayerLevel >= Consts.NumberGameOpensAt && Registry.Account.NumberGame.GamesLeft > 0,
            npc_go_live_base => !HasSurvivalReward && Registry.Account.SurvivalKeys > 0,
            live_chapter => Registry.Account.SurvivalKeys > 0,
            live_daily_reward => HasSurvivalReward,
            m12_build => Registry.PlayerDay >= Registry.Account.ElectronicsWaitFromDay,
            _ => null,
        };

    /// <summary>
    /// Whether NewShine is lit; null leaves it as it is. For survior_quest a waiting reward wins
    /// over a mission on offer: the reward shows the sign, and the shine appears only when there is
    /// no reward.
    /// </summary>
    private bool? Shines =>
        Facility switch
        {
            baseCiryInfo => Registry.IsPlayerNameless,
            survior_quest => !Registry.HasMissionReward && Reminders.HasMissionOnOffer,
            active_quest => Registry.AreSpecialQuestsNew,
            Mi_Jing => Registry.AreSecretRealmsNew,
            Ji_Xian => Registry.IsLimitChallengeNew,
            pet_level_up => Registry.IsPetMakingNew,
            map => Registry.IsWorldMapShining,
            rock_level_up => Registry.IsGemBenchNew,
            _ => null,
        };

    public void checkShowTipIcon()
    {
        if (talkType == m_can_talk_type.story_talk)
        {
            // The bubble gives way to WorkOrCallSign, so the quest sign is refreshed before that
            // sign is read.
            RefreshQuestSign();
            showTalkIcon(!isStoryEnd && WorkOrCallSign is not { Active: true });
        }
        if (talkType != m_can_talk_type.system_use)
            return;
        // Always sets both signs, so false also clears a sign left from finished work.
        if (ShowsSignInsteadOfBubble is { } showsSign)
            ShowSigns(talks: !showsSign, worksOrCalls: showsSign);
        // A false answer puts the sign out. For active_quest the first two counts decide: [0, 1]
        // calls, [0, 0] doesn't.
        if (Calls is { } calls)
            ShowWorkOrCallSign(calls);
        if (Shines is { } shines)
            NewShine?.Active = shines;
        // Must follow the general steps, because it corrects what they have just set.
        RefreshOwnSigns();
        RefreshQuestSign();
    }

    private void RefreshOwnSigns()
    {
        switch (Facility)
        {
            // The motor never exchanges its signs, so its bubble is lit here and stays beside the
            // calling sign.
            case motor:
                showTalkIcon(true);
                break;
            // With mail but without KnowsCamp neither mail case applies, and the small mail
            // display stays as it was.
            case mail when !Reminders.HasMail:
                Announce.To(() => Registry.RewardWindows?.hideMailMini());
                break;
            case mail when Registry.Player.KnowsCamp:
                Announce.To(() => Registry.RewardWindows?.showMailMini());
                break;
            // Without a reward the exchange above has just lit the bubble; the shine takes its
            // place.
            case survior_quest when Shines == true:
                showTalkIcon(false);
                break;
            case kuang_zuan_jing_ji:
                CanBeRaisedSign?.Active =
                    ShowsSignInsteadOfBubble == false && Registry.Account.IsNextDrillOpen;
                break;
            // Calls is false while a reward waits, so the gift sign is shown in place of the
            // calling sign.
            case npc_go_live_base:
                GiftSign?.Active = HasSurvivalReward;
                break;
        }
    }

    /// <summary>
    /// NpcQuests goes first. A point with its own NewYearQuests is checked at each update, while
    /// new_year_npc, which looks at all pages, is checked only when the draw is 29 or less;
    /// otherwise its sign keeps its last state. A window that is missing counts as no reward and
    /// puts the sign out.
    /// </summary>
    private void RefreshQuestSign()
    {
        if (NpcQuests != null)
            Announce.To(() =>
                WorkOrCallSign?.Active = Registry.MilestonesWindow?.HasReward(NpcQuests.Value) == true
            );
        // Checking all pages of the event takes long, so this is done only at some updates, by chance
        else if (
            NewYearQuests != null
            || (Facility == new_year_npc && Util.rndInt(1, 100) <= NewYearAskPercent)
        )
            Announce.To(() =>
                WorkOrCallSign?.Active =
                    Registry.NewYearWindow?.checkShowAlertPoint(NewYearQuests ?? V_New_Year_Quest_UI.AllPages)
                    == true
            );
    }
}
