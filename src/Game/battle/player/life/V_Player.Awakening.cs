namespace EmberWilds;

public partial class V_Player
{
    private static Awakening AwakeningOf(PlayerObj record)
    {
        int stamina = Registry.Stamina;
        var awakening = DeathRules.AwakeningAfter(
            record.getCurMapId(),
            record.curLevel,
            stamina,
            record.HasHome
        );
        return awakening.Map == MapId.Shelter ? awakening with { Map = record.Reached.Home } : awakening;
    }

    private void WakeUpHere(bool asksForStamina)
    {
        Registry.CurrentMap?.BeginAtSavePoint(isEntering: false);
        // Switched off and on, so that crates in reach come back into the emptied list of targets
        check_near_target_box.Active = false;
        check_near_target_box.Active = true;
        // Enemies may stand right beside the save point, and the player can't move yet
        Registry.Player.addBuff(new BuffObj(BuffKey.Invincible, SecondsUntilStick));
        HeroWords.RemarkOn(_fellWithoutDodging ? HeroMoment.FellWithoutDodging : HeroMoment.Revived);
        if (!asksForStamina)
            return;
        // Asking for stamina stops the game's time, so the screen has to clear before the player answers
        blackMain.Lighten();
        Registry.Hud?.openChoose(ChooseKind.GoOnAfterDeath);
    }

    private void WakeUpOn(int map, int landing)
    {
        if (Registry.Hud is not { } hud)
            return;
        if (landing != Landing.None)
            Registry.NextLanding = landing;
        LeaveMode(hud);
        bool wasBeaten = !HasHeldOut;
        hud.goToMap(map, Player_in_area_id.area0);
        if (wasBeaten)
            After(SecondsUntilLight, () => Announce.To(() => Registry.RewardWindows?.SuggestPackOrGuide()));
    }

    private static void LeaveMode(V_Gameing_UI_Root hud)
    {
        if (Registry.IsVisiting)
            hud.hideOtherBaseCityName();
        Registry.IsVisiting = false;
        if (Registry.IsInLimitChallenge || Registry.IsInRescue)
            hud.HideStatusLine();
        if (Registry.IsInLimitChallenge)
            hud.TellOnArrival(LangUtil.getStr("极限挑战止步于街区{0}/12", $"{Registry.LimitChallengeStreet}"));
    }
}
