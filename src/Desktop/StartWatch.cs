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
            Log.Error(
                $"no title after {MostSeconds} seconds: \"{Registry.mainGame?.loadingTxt.Text ?? V_CheckResourceUpdate.Instance?.lblLoadInfo.Text}\""
            );
        }
        World.IsOver = true;
    }
}
