namespace EmberWilds;

/// <summary>A place on the map that sounds when the player walks in.</summary>
public class showAudioArea : Component
{
    public string audioKey = Noted.Null;

    public bool isOnce;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag != "player_tag" || audioKey == Noted.Null)
            return;
        Audio_Util.Play(audioKey);
        if (isOnce)
            Object.Active = false;
    }
}
