namespace EmberWilds;

/// <summary>The lamps of 马洛's stage, of which one at a time is lit, once he has been rescued.</summary>
public class Marlo_light : Component
{
    public SceneObject[] light_arr = [];
    public float skipTime = 0.7f;

    public float skipTimeTip;
    public int lastLightIdx;

    protected override void Start()
    {
        if (!ShelterSurvivors.Has("marlo"))
            Object.Destroy();
    }

    protected override void Update()
    {
        if (light_arr.Length < 2 || (skipTimeTip -= Clock.RealDelta) > 0)
            return;
        skipTimeTip = skipTime;
        lastLightIdx = (lastLightIdx + Util.rndInt(1, light_arr.Length)) % light_arr.Length;
        for (int i = 0; i < light_arr.Length; i++)
            light_arr[i].Active = i == lastLightIdx;
    }
}
