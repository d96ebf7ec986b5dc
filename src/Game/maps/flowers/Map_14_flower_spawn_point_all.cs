/*
 * Passes a reset on to each bud in its list.
 */
namespace EmberWilds;

public class Map_14_flower_spawn_point_all : Component, IAreaEvent
{
    public Map_14_flower_spawn_point[] spawn_point_arr = [];

    public void reset() => Array.ForEach(spawn_point_arr, bud => bud.reset());
}
