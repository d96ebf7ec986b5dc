using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Notices when something new begins around the player, and gives it the same name in every run.</summary>
internal sealed class Moments(Session session)
{
    private const float LookAgainSeconds = 1;

    /// <summary>Things that last for a while, such as a drive, are divided into parts of this length.</summary>
    private const float StepSeconds = 1.5f;

    /// <summary>Each quarter of a boss's health is a moment of its own.</summary>
    private const float QuartersOfBoss = 4;

    private readonly HashSet<string> _known = [];
    private readonly Dictionary<string, float> _since = [];
    private V_MapService_Main? _map;
    private List<Collider> _zones = [];
    private float _lookAt;

    /// <summary>Null if nothing has begun or ended for the first time.</summary>
    public string? Next()
    {
        if (Registry.IsPlayerDead || Registry.Hud == null)
            return null;
        string place = $"{Registry.MapScene} {session.Player.getCurAreaId()}";
        string[] going = [.. Going(), .. Steps(), .. Zones()];
        return going.Select(what => $"{place}: {what}").FirstOrDefault(_known.Add);
    }

    /// <summary>What has happened before stays known.</summary>
    public void BeginAnew()
    {
        _since.Clear();
        _map = null;
    }

    private static IEnumerable<string> Going()
    {
        if (Registry.Hud.isPlayingStory)
            yield return $"story {Registry.Hud.curStoryId}, line {Registry.Hud.playStoryIdx}";
        if (Registry.OpenChoice != ChooseKind.None)
            yield return $"question {Registry.OpenChoice}";
        foreach (string window in OpenWindows.curOpenWinList)
            yield return $"window {window}";
        foreach (var hand in PointingHands())
            yield return $"hand {hand}";
        foreach (var friend in (Component?[])[Registry.EscortedSurvivor, Registry.FollowerActor])
            if (friend is { IsSwitchedOn: true })
                yield return $"with {friend.Object.Name}";
        foreach (var boss in Registry.Monsters.Where(monster => monster.isBigBoss() && !monster.isDead))
            yield return $"boss, {MathF.Ceiling(QuartersOfBoss * boss.Stats.curHp / boss.Stats.maxHp)} quarters left";
        foreach (
            var news in (Banner[])
                [Registry.Hud.LevelUpBanner, Registry.Hud.playerStepUpBg, Registry.Hud.BannerOfResult]
        )
            if (news.IsShownOrWaits)
                yield return $"news {news.Object.Name}";
    }

    /// <summary>Returns a name for the present part of each thing that is going on, and one for each thing that has just ended.</summary>
    private IEnumerable<string> Steps()
    {
        (string Name, bool Is, int Most)[] all =
        [
            ("held", Registry.InControl == Guide.Scene && !Registry.Hud.isPlayingStory, 20),
            ("travelling", Registry.IsMapChanging || Registry.IsTravelling, 3),
            ("driving", Registry.IsDriving, 8),
            ("carried", !Registry.IsDriving && Registry.Hero.Object.Parent != Registry.HeroParent, 8),
            ("nobody fights", Registry.IsChapterWonOrBossEntering, 6),
        ];
        float now = session.World.Clock.RealNow;
        foreach (var (name, isSo, most) in all)
        {
            if (!isSo)
            {
                if (_since.Remove(name))
                    yield return $"{name} no longer";
                continue;
            }
            _since.TryAdd(name, now);
            yield return $"{name}, step {Math.Min(most, (int)((now - _since[name]) / StepSeconds))}";
        }
    }

    private static IEnumerable<string> PointingHands() =>
        typeof(V_Gameing_UI_Root)
            .GetFields()
            .Where(field => field.Name.StartsWith("guide_for", StringComparison.Ordinal))
            .Where(field => field.GetValue(Registry.Hud) is SceneObject { ActiveInHierarchy: true })
            .Select(field => field.Name);

    /// <summary>Includes zones that have done their work and are switched off.</summary>
    private IEnumerable<string> Zones()
    {
        const string ZoneLayer = "zone";
        float now = session.World.Clock.RealNow;
        if (_map != Registry.CurrentMap || now > _lookAt)
        {
            (_map, _lookAt) = (Registry.CurrentMap, now + LookAgainSeconds);
            _zones = [.. _map?.Object.AllBelow<Collider>().Where(zone => zone.Layer == ZoneLayer) ?? []];
        }
        var feet = Registry.Hero.getFootPos();
        return _zones
            .Where(zone => zone.Exists && zone.Object.ActiveInHierarchy && IsIn(zone, feet))
            .Select(NameOf)
            .OfType<string>();
    }

    private static bool IsIn(Collider zone, Vector2 place)
    {
        if (!Matrix3x2.Invert(zone.Object.ToWorld, out var toZone))
            return false;
        var at = Vector2.Transform(place, toZone);
        var (low, high) = zone.Shape switch
        {
            ColliderShape.Box => (zone.Offset - zone.Size / 2, zone.Offset + zone.Size / 2),
            ColliderShape.Circle => (
                zone.Offset - new Vector2(zone.Radius),
                zone.Offset + new Vector2(zone.Radius)
            ),
            _ => (zone.Points.Aggregate(Vector2.Min), zone.Points.Aggregate(Vector2.Max)),
        };
        return at.X > low.X && at.Y > low.Y && at.X < high.X && at.Y < high.Y;
    }

    /// <summary>Null for a zone that doesn't matter; all fights have the same name, and so have all save points.</summary>
    private static string? NameOf(Collider zone)
    {
        var part = zone.Object.Components.FirstOrDefault(part =>
            part is (PlayerZone and not M_Way_Arrow_Point) or Map_Area_Boss_Service or Normal_Boss_Service
        );
        return part switch
        {
            null or M_dead_body_wuya or M_little_1 or M_Dead_Body_CangYin_Sound => null,
            SpawnArea or SavePoint or GameOverCheck => $"zone {part.GetType().Name}",
            _ => $"zone {part.GetType().Name} {zone.Object.Name}",
        };
    }
}
