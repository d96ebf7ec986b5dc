using System.Text.Json;

namespace EmberWilds;

/// <summary>
/// The text in the place of a list from the server while the list has no rows. It says that the list is on its way,
/// that nobody is in it, or that no answer came, with a button to ask again.
/// </summary>
/// <remarks>Only the answer to the last question counts, so that a late one never fills another list.</remarks>
public sealed class ServerListNote : Component
{
    /// <summary>
    /// How long the text stays invisible. Most answers come sooner, and a text that stood for a moment only would
    /// flicker.
    /// </summary>
    private const float QuietSeconds = 0.25f;

    public Label words;

    /// <summary>The button that asks the server once more.</summary>
    public SceneObject again;

    private Action? _renew;
    private int _question;
    private float _quietUntil;

    /// <param name="send">Sends the question. It gets two methods to call: one with the answer, and one when no answer comes.</param>
    public void Ask(Action<Action<JsonElement>, Action> send, Action<JsonElement> hear)
    {
        int question = ++_question;
        Say("正在读取…");
        _quietUntil = Clock.RealNow + QuietSeconds;
        Object.Get<Widget>().Alpha = 0;
        again.OnClick(_ => Ask(send, hear));
        _renew = () => send(Hear, static () => { });
        send(
            Hear,
            () =>
            {
                if (question != _question)
                    return;
                Say("服务器没有回应");
                again.Active = true;
            }
        );

        void Hear(JsonElement answer)
        {
            if (question != _question)
                return;
            Object.Active = false;
            hear(answer);
        }
    }

    /// <summary>Asks the server again when a new day begins. The old rows stay until the answer comes.</summary>
    public void BeginDay()
    {
        if (Object.Parent!.ActiveInHierarchy)
            _renew?.Invoke();
    }

    /// <summary>Ignores an answer that is still to come.</summary>
    public void Forget()
    {
        _question++;
        _renew = null;
        Object.Active = false;
    }

    public void Say(string text)
    {
        Object.Active = true;
        Object.Get<Widget>().Alpha = 1;
        words.Text = LangUtil.getStr(text);
        again.Active = false;
        _quietUntil = 0;
    }

    protected override void Update()
    {
        if (Clock.RealNow >= _quietUntil)
            Object.Get<Widget>().Alpha = 1;
    }
}
