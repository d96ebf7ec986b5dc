/*
 * Shows a randomly chosen word for 1.5 seconds, then blinks it away in a routine that Show starts;
 * without a label Show does nothing.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A word that is shown before the start, blinks and disappears.</summary>
public sealed class ReadyMessage : Component
{
    private const float Stays = 1.5f,
        Blinks = 0.35f;
    private const int Changes = 7;

    private static ReadyMessage? instance;

    public Label? text;

    public List<string> messages = ["准备"];

    public static ReadyMessage Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    public void Show()
    {
        if (text != null)
            World.Routines.Run(this, Blink(text));
    }

    private IEnumerator<float> Blink(Label text)
    {
        text.Text =
            messages.Count > 0 ? messages[KorruMath.RandomInt(first: 0, last: messages.Count - 1)] : "READY";
        text.Object.Active = true;
        yield return Stays;
        // Even changes hide the word and odd ones show it, so the count must be odd to end hidden.
        // Seven changes of 0.35 seconds take 2.45 seconds.
        for (int change = 0; change < Changes; change++)
        {
            text.Object.Active = change % 2 != 0;
            yield return Blinks;
        }
    }
}
