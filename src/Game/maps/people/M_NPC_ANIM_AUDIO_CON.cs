namespace EmberWilds;

/// <summary>The zone in which the player hears a person at work, a machine, or 马洛's music.</summary>
public class M_NPC_ANIM_AUDIO_CON : PlayerZone
{
    private const int Music = 1,
        Drill = 2,
        Saw = 3;

    /// <summary>0 = the person to whom the zone belongs.</summary>
    public int s_type;
    public M_NPC_ANIM? M_NPC_ANIM_JS;

    protected override void Start() => M_NPC_ANIM_JS = Object.Parent?.Find<M_NPC_ANIM>();

    protected override void PlayerEnters()
    {
        if (s_type == Music)
            Audio_Util.PlayMusic("marlo_bg");
        else if (s_type is Drill or Saw)
            Hum(s_type == Drill ? "zuan_jing_ji" : "fa_mu_ji");
        else
            M_NPC_ANIM_JS?.isOpenAudio = true;
    }

    protected override void PlayerLeaves()
    {
        if (s_type == Music)
            Audio_Util.PlayMusic("game_bg_baseCity");
        else
            M_NPC_ANIM_JS?.isOpenAudio = false;
    }

    private static void Hum(string sound)
    {
        if (!Audio_Util.IsPlaying(sound))
            Audio_Util.Play(sound);
    }
}
