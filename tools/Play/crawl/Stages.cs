/*
 * Lists the situations from which a crawl begins, each made of an account, a day and, where these
 * can't express it, an action that brings the session there. FallOn and EndRunOn build on Travel,
 * which waits for the arrival before they change anything on the map. An action may run many times
 * in a session, after journeys and restarts, so it has to work from wherever the player then is.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

internal static class Stages
{
    private const int LateCamper = 40;

    /// <summary>A player who has never started the third chapter, whatever his level is.</summary>
    private static readonly Account Camper = Account.Camp with
    {
        Level = LateCamper,
        PlayerName = "露营者",
        Guild = GuildRole.Member,
    };

    private static readonly Account InThirdChapter = Account.Camp with { Level = 16, Map = MapId.MinePit };

    /// <summary>
    /// Static fields are set in the order of the text, so Camper and InThirdChapter have to stand
    /// above this list; below it they would still be unset here.
    /// </summary>
    public static readonly IReadOnlyList<Stage> All =
    [
        new("stick", Account.New),
        new("second_chapter", Account.Road),
        new("camp", Account.Camp),
        new("camp_late", Camper),
        // "week" and "fortnight": the first or the second week of the event for new servers
        new("camp_late_week", Camper) { Day = 3 },
        new("camp_late_fortnight", Camper) { Day = 9 },
        new("camp_tired", Camper) { Begin = Tire },
        new("camp_fallen", Camper) { Begin = session => FallOn(session, MapId.MinePit) },
        new("camp_guild_boss", Camper) { Begin = session => EndRunOn(session, MapId.GuildBoss) },
        new("camp_guest", Camper) { Begin = Visit },
        new("camp_realm", Camper) { Begin = session => EndRunOn(session, MapId.FirstSecretRealm) },
        new("third_chapter", InThirdChapter),
        new("third_chapter_won", InThirdChapter) { Begin = WinChapter },
        new(
            "shelter",
            Account.Mid with
            {
                Level = 14,
                Difficulty = Difficulty.Normal,
                Chapter = 4,
                Guild = GuildRole.None,
            }
        ),
        new("shelter_mid", Account.Mid),
        new("shelter_mid_week", Account.Mid) { Day = 6 },
        new("shelter_fallen", Account.Mid) { Begin = session => FallOn(session, MapId.MinePit) },
        new("shelter_chapter", Account.Mid with { Map = MapId.MinePit }),
        new("shelter_guest", Account.Mid) { Begin = Visit },
        new("shelter_mine", Account.Mid) { Begin = session => Travel(session, MapId.MineFloor) },
        new("shelter_late", Account.Late),
        new("shelter_late_fortnight", Account.Late) { Day = 12 },
    ];

    private static void Tire(Session session) => Stamina.Spend(Registry.Stamina);

    private static void FallOn(Session session, int map)
    {
        Travel(session, map);
        Registry.Hero.playDead();
        session.Run(seconds: 1);
    }

    private static void WinChapter(Session session)
    {
        // The stage also begins again after a return, when the player may be on another map; the
        // win is recorded only on this one.
        if (session.Player.getCurMapId() == MapId.MinePit)
            ChapterWin.Record(session.World.Clock.Now);
        session.Run(seconds: 1);
    }

    private static void EndRunOn(Session session, int map)
    {
        Travel(session, map);
        // Doesn't wait for this second to pass: it runs out while the crawler is already at work.
        Registry.Hud.ModeSecondsLeft = 1;
    }

    private static void Visit(Session session)
    {
        Registry.IsVisiting = true;
        Registry.Hud.GoHome(homeKind: HomeKind.Shelter, entersAnew: true);
        session.RunUntil(() => Entrance.HasArrived);
    }

    private static void Travel(Session session, int map)
    {
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
        // Both conditions are needed: the map id names the goal, while HasArrived alone doesn't
        // tell on which map.
        session.RunUntil(() => session.Player.getCurMapId() == map && Entrance.HasArrived);
    }
}
