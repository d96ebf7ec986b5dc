namespace EmberWilds;

/// <summary>A place on the map that sounds when the player walks in.</summary>
public class showAudioArea : Component
{
    private const string NoSound = "null";

    public string audioKey = NoSound;

    /// <summary>Only the first time.</summary>
    public bool isOnce;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag != "player_tag" || audioKey == NoSound)
            return;
        Audio_Util.Play(audioKey);
        if (isOnce)
            Object.Active = false;
    }
}
