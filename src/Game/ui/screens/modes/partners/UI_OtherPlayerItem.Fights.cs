/*
 * Starts the fight with a chosen partner once that player's profile has arrived.
 * getPlayerDataSuccToFight hands the partner's look to the player, closes the list and lets Begin
 * pick the entry by its PartnerFor number. The entries for mine, forest and mech battle set their
 * flag in Registry, move to the map and count the use of the feature. The foundry changes no map
 * here and plays three timed lines of speech instead.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace EmberWilds;

public partial class UI_OtherPlayerItem
{
    /// <summary>
    /// The status line in EnterForest says 1 minute in its own fixed text, so the two must change
    /// together.
    /// </summary>
    private const int ForestSeconds = 60;
    private static readonly Colour ForestClock = Colour.FromBytes(255, 91, 43);

    public void getPlayerDataSuccToFight(JsonElement profile)
    {
        Registry.Hud.hideUiLoadingAnim();
        // Without base_info the profile can't be used: the windows still close, but no fight
        // begins and nothing is spent.
        bool isKnown = profile.Has("base_info");
        if (isKnown)
        {
            playerData = profile;
            Registry.Player.initOtherPlayer(profile.Deserialize<JsonNode>()!, Look, Coat);
        }
        // Closing the list removes this row, so its values are read first
        var (fight, partner, name) = (battleType, player_id, playerName);
        // Calls ClosePartners and not the handler of the close button, which does nothing while
        // that button is off.
        Registry.Hud.WorldMap.ClosePartners();
        Announce.To(() => Registry.Hud.WorldMap.kuangDong1000CloseBtnClick());
        if (!isKnown)
            return;
        Begin(fight, name);
        // The foundry sends no invitation. For the other fights the id comes from the local copy,
        // as the row may be gone by now.
        if (fight != PartnerFor.Foundry)
            MyHttpUtil.invitePlayer(partner);
    }

    private static void Begin(int fight, string partner)
    {
        // A number without a case starts nothing and spends nothing.
        switch (fight)
        {
            case PartnerFor.Mine:
                EnterMine("挑战矿洞");
                break;
            case PartnerFor.MineNightmare:
                EnterMine("挑战噩梦矿洞");
                break;
            case PartnerFor.Forest:
                EnterForest();
                break;
            case PartnerFor.Foundry:
                Greet(partner);
                break;
            case PartnerFor.MechBattle:
                EnterMechBattle();
                break;
        }
    }

    /// <summary>
    /// Serves the ordinary mine and its nightmare. Both cost the same stamina, lead to the same
    /// floor and count as the same feature; only the log text tells them apart.
    /// </summary>
    private static void EnterMine(string log)
    {
        Stamina.Spend(Stamina.MineCost);
        // Set before goToMap, so that code run by the move already sees the mode.
        Registry.IsInMine = true;
        Registry.Hud.goToMap(MapId.MineFloor, Player_in_area_id.area0);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.Mine);
        MyHttpUtil.updateLog(LogKind.Mine, log);
    }

    private static void EnterForest()
    {
        Announce.To(() => Registry.Hud.WorldMap.forst_close_btn_click());
        // The attempt is taken off before SaveForest, so that the save already holds it as used
        // when the fight begins.
        Registry.Account.ForestFightsLeft--;
        SaveUtil.SaveForest();
        Registry.IsInForest = true;
        Registry.Hud.ModeSecondsLeft = ForestSeconds;
        Registry.Hud.map_time_label_tween.Rewind();
        Registry.Hud.MapClock.Tint = ForestClock;
        // The day picks one of three maps: day 5 leads to FirstForest + 2, day 6 to FirstForest +
        // 1 and day 4 to FirstForest itself.
        Registry.Hud.goToMap(ForestOf(Registry.ForestDayInFight), Player_in_area_id.area0);
        Registry.Player.OwnRank.CountDeed(RankRule.Forest);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.Forest);
        MyHttpUtil.updateLog(LogKind.Forest, "挑战伐木场");
        Registry.Hud.ShowStatusLine(LangUtil.getStr("剩余战斗时长: 1分钟！"), hidesAfterSeconds: 8);
    }

    /// <summary>Returns the map of a day's fight.</summary>
    public static int ForestOf(int day) =>
        day switch
        {
            3 or 6 => MapId.FirstForest + 1,
            2 or 5 => MapId.FirstForest + 2,
            _ => MapId.FirstForest,
        };

    private static void EnterMechBattle()
    {
        Registry.Hud.MechBattleWindow.close_btn_click();
        Registry.Hud.WorldMap.mapCloseBtnClick();
        Registry.IsInMechBattle = true;
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.MechBattle);
        Registry.Hud.goToMap(MapId.MechBattle, Player_in_area_id.area0);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.MechBattle);
    }

    private static void Greet(string partner)
    {
        // Each line starts when the one before it ends: 0.1 + 3 = 3.1 and 3.1 + 3 = 6.1. Whoever
        // changes a duration has to move the later starts too.
        Say(
            after: 0.1f,
            seconds: 3,
            $"[87C3FF]{partner}: {LangUtil.getStr("竟然遇到活人，你在这里做什么？")}[-]"
        );
        Say(after: 3.1f, seconds: 3, LangUtil.getStr("我要逃离这座矿洞。"));
        Say(
            after: 6.1f,
            seconds: 4,
            $"[87C3FF]{partner}: {LangUtil.getStr("我们一同前往，小心那些烦人的怪物")}[-]"
        );

        static void Say(float after, float seconds, string line) =>
            Timeline.Plan(after, () => Registry.Hud.ShowSpeech(line, seconds));
    }
}
