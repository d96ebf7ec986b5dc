namespace EmberWilds;

/// <summary>A world map that unrolls when the player steps up to it.</summary>
public class Map_999_open_map : PlayerZone
{
    public Figure anim;

    protected override void PlayerEnters() => anim.Play("big_map");

    protected override void PlayerLeaves() => anim.Play("big_map_back");
}
