namespace EmberWilds;

/// <summary>Shows the large banners one after the other. A won fight sets off several, and together they would cover it.</summary>
public sealed class BannerTurns : Component
{
    /// <summary>So long one is seen while another waits.</summary>
    private const float LeastSeconds = 2.4f;

    private readonly List<(Banner Banner, float Seconds, bool OnRealTime)> _waiting = [];
    private Banner? _shown;

    public bool IsShowing => _shown is { Object.Active: true };

    public bool IsWaiting(Banner banner) => _waiting.Exists(next => next.Banner == banner);

    /// <returns>False when it has to wait, and is shown later.</returns>
    public bool Admit(Banner banner, float seconds, bool onRealTime)
    {
        _waiting.RemoveAll(next => next.Banner == banner);
        bool isFree = !IsShowing || _shown == banner;
        if (isFree)
        {
            _shown = banner;
            MakeRoom();
        }
        else
            _waiting.Add((banner, seconds, onRealTime));
        return isFree;
    }

    /// <summary>In a hub the right half of the top belongs to the keys, and elsewhere too when many gifts and events are on.</summary>
    private void MakeRoom()
    {
        var column = Object.Get<Flow>();
        // Who is about to leave a won chapter has the next map in his record already
        bool isInHub = !Registry.isChangeMapIng && MapId.IsHub(Registry.playerObj!.getCurMapId());
        bool isInWay = isInHub || Registry.vGameingUIRoot?.TopKeysReach(column.Size.X / 2) == true;
        var (shift, scale) = isInWay ? BesideKeys() : (default, 1);
        Object.LocalScale = new(scale);
        column.Place = column.Place! with { Shift = shift };
        column.Arrange();
    }

    /// <summary>Between the bars on the left and the keys, and above the rank.</summary>
    private (Vector2 Shift, float Scale) BesideKeys()
    {
        const float Banner = 440,
            Bars = 178,
            Keys = 472,
            AboveRank = 24;
        float edge = World.Camera.Screen.X / 2 / World.Interface.Scale;
        return (new((Bars - Keys) / 2, AboveRank), Math.Min(1, (2 * edge - Bars - Keys) / Banner));
    }

    /// <summary>Called by the one that is shown, as long as it is and when it has gone.</summary>
    public void GoOn(Banner shown)
    {
        if (_waiting is not [var (next, seconds, onRealTime), ..])
            return;
        if (shown.Object.Active)
            shown.GoAfter(LeastSeconds);
        else
            next.Show(seconds, onRealTime);
    }
}
