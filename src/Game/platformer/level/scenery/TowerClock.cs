/*
 * Turns the health that the bosses have lost into one number, ShareOfHour, and draws the hands,
 * the sky, the fading pictures and the ambient sun from it. Start gathers the bosses and the sum
 * of their full health, Update moves the share towards the part that is gone, and Show applies it.
 * OnDisable takes the sunlight back, because it is set on the world and not on this component.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The dial behind the last fight, whose bosses are alarm clocks.</summary>
public sealed class TowerClock : Component
{
    /// <summary>
    /// In degrees. Five o'clock is 5 * 30 = 150, so the hour hand goes from -150 to -180 while the
    /// minute hand turns once.
    /// </summary>
    private const float HourHandTurn = 30,
        MinuteHandTurn = 360,
        FightBeginsAt = 5 * HourHandTurn;

    /// <summary>
    /// Limits how fast the share climbs: a full hour takes at least four seconds.
    /// </summary>
    private const float HoursInSecond = 0.25f;

    private static readonly Colour Sunlight = Colour.FromBytes(0xff, 0xc0, 0x70);
    private const float SunStrength = 0.16f;

    public SceneObject? hourHand,
        minuteHand;

    /// <summary>The sky, which hangs far behind the level and rises by <see cref="skyRises"/> units from night to morning.</summary>
    public SceneObject? sky;
    public float skyRises = 8;

    public List<SceneObject> brightens = [];
    public string bosses = "boss",
        strike = "";

    /// <summary>0 at five o'clock, 1 at six o'clock.</summary>
    public float ShareOfHour { get; private set; }

    private Energy[] _clocks = [];
    private Drawable[] _daylight = [];
    private int _strength;
    private Vector2 _sunrise;

    protected override void Start()
    {
        _clocks =
        [
            .. KorruSceneManager
                .Instance.InLevel<Enemy>()
                .Where(enemy => enemy.Object.Name == bosses && enemy.Object.ActiveInHierarchy)
                .Select(static enemy => enemy.hp!),
        ];
        _strength = _clocks.Sum(static clock => clock.max);
        _daylight = [.. brightens.SelectMany(static thing => thing.AllBelow<Drawable>())];
        if (sky != null)
        {
            sky.SetParent(KorruSceneManager.Instance.InLevel<Scenery>().First().far, keepWorldPlace: false);
            _sunrise = sky.LocalPosition;
        }
        Show();
    }

    protected override void Update()
    {
        // A clock that no longer exists counts as zero health. With 30 of 120 left, the hour is 1
        // - 0.25 = 0.75.
        float left = _clocks.Sum(static clock => clock.Exists ? clock.current : 0),
            hour = _strength > 0 ? 1 - left / _strength : 0;
        // Once the share has arrived, this return also keeps the strike from sounding again in
        // each frame.
        if (ShareOfHour == hour)
            return;
        // The share climbs gradually but falls at once when the hour does. Min yields exactly 1 at
        // the end, which the comparison below needs.
        ShareOfHour = MathF.Min(hour, ShareOfHour + HoursInSecond * Clock.Delta);
        Show();
        if (ShareOfHour == 1 && strike.Length > 0)
            Audio_Util.Play(strike);
    }

    private void Show()
    {
        if (hourHand != null)
            hourHand.LocalAngle = -FightBeginsAt - HourHandTurn * ShareOfHour;
        if (minuteHand != null)
            minuteHand.LocalAngle = -MinuteHandTurn * ShareOfHour;
        if (sky != null)
            sky.LocalPosition = _sunrise + new Vector2(0, skyRises * ShareOfHour);
        foreach (var drawn in _daylight)
            drawn.Tint = Colour.White.Fade(ShareOfHour);
        Shine(ShareOfHour);
    }

    private void Shine(float share) =>
        World.Lights.AmbientLight = World.Lights.AmbientLight with
        {
            Sun = Sunlight,
            SunStrength = SunStrength * share,
        };

    protected override void OnDisable() => Shine(share: 0);
}
