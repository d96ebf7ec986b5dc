using Engine;

namespace EmberWilds.Desktop;

/// <summary>Ends the program as soon as the title lets the player in, or when that takes too long.</summary>
internal sealed class StartWatch : Component
{
    private const float MostSeconds = 60;

    public bool HasFailed { get; private set; }

    protected override void Update()
    {
        if (Registry.mainGame is { IsReady: true })
            Console.WriteLine("title");
        else if (Clock.RealNow < MostSeconds)
            return;
        else
        {
            HasFailed = true;
            Log.Error($"no title after {MostSeconds} seconds: \"{LastWords}\"");
        }
        World.IsOver = true;
    }

    private static string? LastWords =>
        V_CheckResourceUpdate.Instance switch
        {
            { objErrorPanel.Active: true } trouble => trouble.lblErrorInfo.Text,
            var start => Registry.mainGame?.loadingTxt.Text ?? start?.lblLoadInfo.Text,
        };
}
