/*
 * Answers openBreakMain by calling NotBuilt.Yet, whatever isFollower2_ says.
 */
namespace EmberWilds;

/// <summary>Follower break.</summary>
public partial class V_F_Fight_break_UI : Component
{
    public void openBreakMain(bool isFollower2_) => NotBuilt.Yet();
}
