/*
 * Compares the game before and after a turn and listens to the frames between. The constructor
 * remembers health and possessions, Watch collects big losses of health and new texts on the
 * screen, and Lines puts these together with the present state. Lines reads the game while it is
 * enumerated, so its result belongs to the moment of reading. Dispose ends the watching.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Notes what can happen between two screenshots: hits, messages, and changes of what the player owns.</summary>
internal sealed class Happenings : IDisposable
{
    private const double LeastHit = 0.03;

    /// <summary>Every text stays on the screen longer than this.</summary>
    private const int FramesBetweenLooks = 10;

    private readonly Session _session;
    private readonly float _begunAt;
    private readonly Ledger _ownedBefore;
    private readonly List<string> _hits = [],
        _announced = [];
    private long _health;
    private int _frames;

    public Happenings(Session session)
    {
        _session = session;
        _begunAt = session.World.Clock.RealNow;
        _health = HealthAndShield;
        _ownedBefore = Ledger.Of(Player);
        session.FrameTook += Watch;
    }

    private PlayerObj Player => _session.Player;
    private static long Shield => Registry.Hero?.SkillShieldLeft ?? 0;
    private long HealthAndShield => Player.Health + Shield;

    public IEnumerable<string> Lines()
    {
        var feet = Registry.Hero?.getFootPos() ?? default;
        // This is the clock's own time, whereas the hits are timed from the creation of this
        // object.
        yield return $"{_session.World.Clock.RealNow:0.0} s, map {Player.getCurMapId()} at {feet.X:0.0} {feet.Y:0.0}, level {Player.curLevel},"
            + $" health {Player.Health} of {Player.maxHp}{(Shield > 0 ? $", shield {Shield}" : "")}{(Registry.IsPlayerDead ? ", dead" : "")}";
        if (_hits.Count > 0)
            yield return "hits: " + string.Join(", ", _hits);
        if (_announced.Count > 0)
            yield return "announced: " + string.Join(" | ", _announced);
        if (Ledger.Of(Player).Since(_ownedBefore) is { IsEmpty: false } change)
            yield return $"owned: {change}";
    }

    private void Watch(Work _)
    {
        // Health and shield count together: with a maximum of 200, a fall from 150 plus 20 to 150
        // plus 0 is a hit of 10 %. Healing gives a negative number and isn't noted.
        double hit = (_health - HealthAndShield) / (double)Player.maxHp;
        if (hit > LeastHit)
            _hits.Add($"{hit:0 %} at {_session.World.Clock.RealNow - _begunAt:0.0} s");
        // Renewed even when nothing was noted, so small losses over many frames don't add up to a
        // hit.
        _health = HealthAndShield;
        if (_frames++ % FramesBetweenLooks == 0 && Registry.Hud is { } hud)
            foreach (string text in Texts(hud).Where(text => text.Length > 0 && !_announced.Contains(text)))
                _announced.Add(text);
    }

    private static IEnumerable<string> Texts(V_Gameing_UI_Root hud)
    {
        Label[] lines = [hud.ToastText, hud.ErrorText, hud.SpeechText, hud.FilmText, hud.storyUiTxt];
        var banners = hud.World.Interface.Root.AllBelow<Banner>().Where(banner => banner.IsSeen);
        // Hidden labels are left out, and line breaks become spaces so that each text stays on one
        // line of the report.
        return lines
            .Where(line => line.Object.ActiveInHierarchy)
            .Select(line => line.Text)
            .Concat(
                banners.Select(banner =>
                    string.Join(' ', banner.Object.AllBelow<Label>().Select(label => label.Text))
                )
            )
            .Select(text => Markup.Plain(text).Replace('\n', ' '));
    }

    public void Dispose() => _session.FrameTook -= Watch;
}
