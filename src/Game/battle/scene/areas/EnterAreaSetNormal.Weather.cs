namespace EmberWilds;

public partial class EnterAreaSetNormal
{
    /// <summary>The value of <see cref="area_fog_idx"/> for rain, the only weather that an area can have.</summary>
    private const int Rain = 2;

    /// <summary>The area's weather: <see cref="Rain"/>, or -1 for none.</summary>
    public int area_fog_idx = -1;
    public SceneObject? areaFog;

    private void ChangeFog()
    {
        if (Registry.AreaFog is { Exists: true } old && old != areaFog)
            ClearUp(old);
        Registry.AreaFog = areaFog;
        if (areaFog == null)
            return;
        World.Tweens.Kill(areaFog); // the rain may just be clearing up
        areaFog.Get<Effect>().Tint = Colour.White;
        areaFog.Active = false;
        areaFog.Active = true;
        if (area_fog_idx == Rain)
            Audio_Util.PlayAmbienceSound("rain_loop", volume: 0.7f);
    }

    private void ClearUp(SceneObject fog)
    {
        foreach (var drift in fog.AllBelow<Effect>())
            drift.Stop();
        After(seconds: 2, () => fog.Active = fog == Registry.AreaFog);
    }
}
