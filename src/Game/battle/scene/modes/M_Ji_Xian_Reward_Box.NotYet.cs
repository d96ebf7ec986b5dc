/*
 * Gives the box the open flag that V_Go_Next_Map.IsBoxShut reads.
 */
using Engine;

namespace EmberWilds;

public partial class M_Ji_Xian_Reward_Box : Component
{
    public bool isOpen;
}
