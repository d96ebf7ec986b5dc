/*
 * Plays one timeline along _age, in real time: the band unfolds, the change fades out, the rating
 * counts up or down to its new value, rests, and the band folds. Show fills in the numbers and
 * sets _age; Update advances it and derives every scale, opacity and number from it through Part.
 * An _age of 0 means that the run has not begun, which is when changes are added up and the place
 * may still switch.
 */
namespace EmberWilds;

/// <summary>The banner of a new power rating.</summary>
public sealed class PowerChange : Component
{
    private const float UnfoldSeconds = 0.12f,
        ReadSeconds = 0.3f,
        RereadSeconds = 0.6f,
        FadeSeconds = 0.12f,
        CountSeconds = 0.5f,
        RestSeconds = 0.5f,
        FoldSeconds = 0.08f;

    private static readonly Vector2 InWindow = new(0, -104),
        BelowFight = new(0, -209);

    public Label atk_txt_cur_power,
        atk_txt_add_number;

    private int _from,
        _change,
        _shown;
    private float _age,
        _fadesAt;

    private static bool IsCovered => Registry.Hud is { IsAsideForWindow: true };

    private static bool IsPlaceTaken => !IsCovered && Registry.Hud is { ErrorText.IsSwitchedOn: true };

    private Widget Band => Object.Get<Widget>();

    private static Vector2 UsualPlace => IsCovered ? InWindow : BelowFight;

    /// <summary>
    /// A scene or a boss's last words stop the run at any age. The other two reasons count only
    /// before it begins, so a band already open isn't hidden by them.
    /// </summary>
    private bool HasToWait =>
        Registry.Hud is { IsSceneOn: true }
        || Registry.CurrentMap is { PassingWords.AreOfFallenBoss: true }
        || (_age == 0 && (IsPlaceTaken || Registry.Hud?.WouldHideEnemy(Band) == true));

    /// <summary>Changes that have to wait are added up.</summary>
    public void Show(int from, int change)
    {
        const float WordWidth = 200,
            PowerDigit = 25,
            ChangeDigit = 20;
        // Keeps the first rating and stretches the change to the newest one: 100 +10 waiting, then
        // 110 +5, gives 100 and 110 + 5 - 100 = 15.
        if (Object.Active && _age == 0)
            (from, change) = (_from, from + change - _from);
        bool isRead = Object.Active && _age > 0;
        // A band that is already open skips the unfolding and gets 0.6 instead of 0.3 seconds to
        // be read.
        _age = isRead ? UnfoldSeconds : 0;
        _fadesAt = UnfoldSeconds + (isRead ? RereadSeconds : ReadSeconds);
        Band.Place = Band.Place! with
        {
            Width = WordWidth + PowerDigit * $"{from}".Length + ChangeDigit * $"{change}".Length,
        };
        (_from, _change) = (from, change);
        atk_txt_add_number.Text = change < 1 ? $"{change}" : $"+{change}";
        atk_txt_add_number.Tint = change < 1 ? Colour.FromBytes(229, 39, 39) : Colour.FromBytes(36, 225, 0);
        Write(from);
        Put(UsualPlace);
        if (!isRead)
            Hide(); // the first frame is drawn before the first update
        Object.Active = true;
    }

    protected override void Update()
    {
        if (_age == 0 && Band.Place!.At != UsualPlace)
            Put(UsualPlace);
        if (HasToWait)
        {
            Hide();
            return;
        }
        if (Band.Alpha == 0)
            Band.Alpha = 1;
        float countsAt = _fadesAt + FadeSeconds,
            foldsAt = countsAt + CountSeconds + RestSeconds;
        _age += Clock.RealDelta;
        // Jumps to the folding, where the count is complete and the final rating gets written. Max
        // keeps a fold that has begun from starting again.
        if (IsPlaceTaken && _age > _fadesAt)
            _age = Math.Max(_age, foldsAt);
        MakeRoom();
        float counted = Part(countsAt, CountSeconds);
        atk_txt_add_number.Alpha = 1 - Part(_fadesAt, FadeSeconds);
        // At 1 this gives exactly _from + _change; in float a large change could be rounded.
        int now = _from + (int)(_change * (double)counted);
        if (now != _shown)
            Write(now);
        // The width grows from 0 at the start, the height shrinks to 0 at the end.
        Object.LocalScale = new(Part(start: 0, UnfoldSeconds), 1 - Part(foldsAt, FoldSeconds));
        Object.Active = _age < foldsAt + FoldSeconds;
    }

    private void Hide() => (Band.Alpha, Object.LocalScale) = (0, Vector2.One);

    private void MakeRoom()
    {
        // Only Y is compared, because X may already have been moved aside. X only grows here; the
        // next Show puts the band back.
        if (Band.Place!.At is not { } place || place.Y != BelowFight.Y)
            return;
        float aside = Registry.Hud?.BesidePickUps(Band.Width) ?? 0;
        if (aside > place.X)
            Put(place with { X = aside });
    }

    private void Put(Vector2 place)
    {
        Band.SetRestingPlace(place);
        Band.Arrange();
    }

    private float Part(float start, float seconds) => Math.Clamp((_age - start) / seconds, 0, 1);

    private void Write(int power)
    {
        _shown = power;
        atk_txt_cur_power.Text = LangUtil.getStr("战力: ") + power;
    }
}
