namespace EmberWilds;

/// <summary>The further the player is from a lamp, the darker it is round him.</summary>
public class Map_5_area2_shadow : DarkPlace
{
    private const int Lightest = 100,
        Darkest = 235;
    private const float CheckSeconds = 0.1f,
        OpacityPerUnit = 155f / 6,
        NoLamp = 999;

    public SceneObject[] lightBoxArr = [];
    public int lastOpacity;

    /// <summary>How dark it is round a player at this distance from a lamp: 0 is clear, 255 is black.</summary>
    public static int OpacityAt(float distance) =>
        Math.Min(Darkest, Lightest + (int)MathF.Ceiling(distance * OpacityPerUnit));

    protected override void Start()
    {
        base.Start();
        World.Routines.Run(this, Checks());
    }

    private IEnumerator<float> Checks()
    {
        while (true)
        {
            yield return CheckSeconds;
            Check();
        }
    }

    private void Check()
    {
        float nearest = NoLamp;
        foreach (var lamp in lightBoxArr)
            nearest = Math.Min(nearest, Util.DistanceToPlayer(lamp.Position));
        int opacity = OpacityAt(nearest);
        if (opacity == lastOpacity)
            return;
        lastOpacity = opacity;
        Darkness!.Tint = Colour.Black with { A = opacity / 255f };
    }
}
