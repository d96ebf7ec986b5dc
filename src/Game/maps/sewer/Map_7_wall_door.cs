namespace EmberWilds;

/// <summary>A flood door that rolls up when the player comes near.</summary>
public class Map_7_wall_door : ChapterEvent
{
    public Figure anim;
    public bool isOpen;

    public override void reset()
    {
        anim.Play("idle");
        isOpen = false;
    }

    public void openDoor()
    {
        if (isOpen)
            return;
        anim.Play("open");
        Audio_Util.Play("open_door", Object);
        isOpen = true;
    }

    protected override void Start() => reset();

    protected override void PlayerEnters() => openDoor();
}
