namespace EmberWilds;

/// <summary>A dying lamp.</summary>
[Children("light_1_1", "light_1_2", "light_1_3")]
public class M_light_shine : Component
{
    /// <summary>The time until the lamp goes on or off, in units of 1.4 seconds.</summary>
    public float lightShineTip = 5;
    public SceneObject? light1,
        light2,
        light3;

    protected override void Start()
    {
        (light1, light2, light3) = (
            Object.Child("light_1_1"),
            Object.Child("light_1_2"),
            Object.Child("light_1_3")
        );
        light3?.FindBelow<Lamp>()?.LightsUpSeconds = 0;
    }

    protected override void Update()
    {
        // The lamp flickers equally fast at every frame rate
        lightShineTip -= Clock.StepSeconds * Clock.ThirtyFifthsPassed;
        if (lightShineTip > 0)
            return;
        bool isOn = !light1!.Active;
        light1.Active = light2!.Active = light3!.Active = isOn;
        lightShineTip = isOn ? Util.rndFloat(0.12f, 0.15f) : Util.rndFloat(0.2f, 2);
    }
}
