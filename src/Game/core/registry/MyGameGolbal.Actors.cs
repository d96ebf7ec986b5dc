/*
 * Keeps static references to the hero, pets, followers, another player and the driven car, so that
 * any code can reach them. Each field has a second name, a property that returns a ref to it. Both
 * names share one storage: assigning through either changes what the other reads. A reference
 * stays until it is overwritten, also when its object is gone from the scene.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static SceneObject? playerView;

    /// <summary>
    /// There is no setter because the ref itself can be assigned: HeroObject = null also empties
    /// playerView.
    /// </summary>
    public static ref SceneObject? HeroObject => ref playerView;

    /// <summary>Null on the title screen.</summary>
    public static V_Player playerViewJs = null!;

    /// <inheritdoc cref="playerViewJs"/>
    public static ref V_Player Hero => ref playerViewJs;

    /// <summary>
    /// The scene object and the V_Pet of a pet are separate fields. Setting or clearing one leaves
    /// the other as it was, so change both together, here curPetView and curPetViewJs.
    /// </summary>
    public static SceneObject? curPetView;

    public static ref SceneObject? PetObject => ref curPetView;

    public static SceneObject? curPetView2;

    public static ref SceneObject? SecondPetObject => ref curPetView2;

    public static SceneObject? curPetView3;

    public static ref SceneObject? ThirdPetObject => ref curPetView3;

    public static SceneObject? curPetView4;

    public static ref SceneObject? FourthPetObject => ref curPetView4;

    public static V_Pet? curPetViewJs;

    public static ref V_Pet? PetActor => ref curPetViewJs;

    public static V_Pet? curPetViewJs2;

    public static ref V_Pet? SecondPetActor => ref curPetViewJs2;

    public static V_Pet? curPetViewJs3;

    public static ref V_Pet? ThirdPetActor => ref curPetViewJs3;

    public static V_Pet? curPetViewJs4;

    public static ref V_Pet? FourthPetActor => ref curPetViewJs4;

    /// <summary>
    /// Two followers fit here, each with an object and a V_FollowerFight that must be kept in step
    /// by hand.
    /// </summary>
    public static SceneObject? curFollowerFightView;

    public static ref SceneObject? FollowerObject => ref curFollowerFightView;

    public static SceneObject? curFollowerFightView_2;

    public static ref SceneObject? SecondFollowerObject => ref curFollowerFightView_2;

    public static V_FollowerFight? curFollowerFightViewJs;

    public static ref V_FollowerFight? FollowerActor => ref curFollowerFightViewJs;

    public static V_FollowerFight? curFollowerFightViewJs_2;

    public static ref V_FollowerFight? SecondFollowerActor => ref curFollowerFightViewJs_2;

    /// <summary>
    /// A V_Follower, not a V_FollowerFight: this reference is independent of the two fighting
    /// followers above.
    /// </summary>
    public static V_Follower? curFollowerJs;

    public static ref V_Follower? EscortedSurvivor => ref curFollowerJs;

    public static SceneObject? curOtherPlayerView;

    public static ref SceneObject? OtherPlayerObject => ref curOtherPlayerView;

    public static V_OtherPlayer? curOtherPlayerJs;

    public static ref V_OtherPlayer? OtherPlayerActor => ref curOtherPlayerJs;

    public static playerDriveCar? curDrive;

    public static ref playerDriveCar? DrivenCar => ref curDrive;
}
