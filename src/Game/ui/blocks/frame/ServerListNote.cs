using System.Text.Json;

namespace EmberWilds;

/// <summary>What stands in the place of a list from the server while it has no rows: that it is on its way, that there is nobody, or that no answer came, with a key to ask again.</summary>
/// <remarks>Only the answer to the last question is heard, so a late one never fills another list.</remarks>
public sealed class ServerListNote : Component
{
    /// <summary>Most answers come sooner, and a note that stood for a moment only would flicker.</summary>
    private const float QuietSeconds = 0.25f;

    public Label words;

    /// <summary>The key that asks the server once more.</summary>
    public SceneObject again;

    private Action? _renew;
    private int _question;
    private float _quietUntil;

    /// <param name="send">Gets what to call with the answer, and what to call when none comes.</param>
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

    /// <summary>Others have a new day, too. What is shown stays until the answer comes.</summary>
    public void BeginDay()
    {
        if (Object.Parent!.ActiveInHierarchy)
            _renew?.Invoke();
    }

    /// <summary>Nobody waits for the answer any more.</summary>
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
