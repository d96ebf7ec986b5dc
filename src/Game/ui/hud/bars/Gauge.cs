/*
 * Keeps a bar and its number in step with a value, and shows a passing number for a gain or loss.
 * Show may be called often, as it rewrites a text only when its value has changed. ShowChange
 * starts a timer that OutdateChange can shorten, and Tick must run regularly to hide the number
 * when that timer runs out.
 */
namespace EmberWilds;

/// <summary>Shows health, food or water.</summary>
public sealed class Gauge(Bar bar, Label number, Label change, Label? fullNumber = null)
{
    private const float ChangeSeconds = 2,
        OutdatedSeconds = 0.4f;
    private static readonly Colour Gain = Colour.Parse("34FF24"),
        Loss = Colour.Parse("FF5C5C"),
        Empty = new(1, 0, 0);

    /// <summary>
    /// Null until the first Show, so that even a value of 0 gets written then.
    /// </summary>
    private long? _shown,
        _shownMost;
    private RealTimer _changeEnds;

    public void Show(long value, long most)
    {
        // The lower limit of 1 avoids a division by zero while the maximum is 0.
        bar.Value = (float)value / Math.Max(1, most);
        if (fullNumber != null && most != _shownMost)
            fullNumber.Text = $"/{_shownMost = most}";
        if (value == _shown)
            return;
        _shown = value;
        number.Text = $"{value}";
        number.Tint = value == 0 ? Empty : Colour.White;
    }

    /// <summary>
    /// An amount of 0 counts as a loss here: it appears as "0" without a plus sign.
    /// </summary>
    public void ShowChange(long amount)
    {
        change.Object.Active = true;
        change.Text = amount < 1 ? $"{amount}" : $"+{amount}";
        change.Tint = amount < 1 ? Loss : Gain;
        change.World.Interface.Motions.ShowGain(change);
        _changeEnds.Set(change.Clock, ChangeSeconds);
    }

    /// <summary>Hides the number of an earlier change soon, but not before it could be read.</summary>
    public void OutdateChange() => _changeEnds.EndWithin(change.Clock, OutdatedSeconds);

    public void Tick()
    {
        if (_changeEnds.RunsOut(change.Clock))
            change.Object.Active = false;
    }
}
