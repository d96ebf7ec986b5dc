using System.Text.Json;

namespace EmberWilds;

/// <summary>The text in the place of a list from the server while the list has no rows.</summary>
public sealed class ServerListNote : Component
{
    /// <summary>The text stays invisible this long, so that it doesn't flicker when the answer comes soon.</summary>
    private const float QuietSeconds = 0.25f;

    public Label words;

    public SceneObject again;

    private Action? _renew;
    private int _question;
    private float _quietUntil;

    /// <param name="send">Gets two methods to call: one with the answer, and one when no answer comes.</param>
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

    /// <summary>Asks for the list again if its page is shown.</summary>
    public void BeginDay()
    {
        if (Object.Parent!.ActiveInHierarchy)
            _renew?.Invoke();
    }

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
