namespace EmberWilds;

/// <summary>The two sounds that follow the first sound of a reload: one early on, one at the end.</summary>
/// <param name="EarlyAt">Seconds from the start of the reload to <paramref name="Early"/>.</param>
/// <param name="Lead">Seconds before the end at which <paramref name="Last"/> is heard.</param>
public sealed record ReloadSounds([SoundName] string Early, float EarlyAt, [SoundName] string Last, float Lead)
{
    public static readonly ReloadSounds None = new(Early: "", EarlyAt: 0, Last: "", Lead: 0),
        Handgun = new(Early: "", EarlyAt: 0, Last: "glock_reload_over", Lead: 0),
        Rifle = new(Early: "reload_mid", EarlyAt: 0.9f, Last: "ak_reload_over", Lead: 0.1f),
        Crossbow = new(Early: "shi_zi_gong_reload_1", EarlyAt: 0.1f, Last: "shi_zi_gong_reload_2", Lead: 0.1f),
        Shotgun =
            new(Early: "xian_dan_qiang_reload_1", EarlyAt: 0.5f, Last: "xian_dan_qiang_reload_2", Lead: 0.1f);
}
