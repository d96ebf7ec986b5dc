namespace EmberWilds;

// Plain names for the player's company
public static partial class MyGameGolbal
{
    /// <summary>The fighting follower in the field, in the first slot.</summary>
    public static ref FollowerFightObj? Follower => ref curFollowerFightObj;

    /// <summary>The fighting follower in the field, in the second slot.</summary>
    public static ref FollowerFightObj? SecondFollower => ref curFollowerFightObj_2;

    /// <summary>Who was sent into the first slot last, also while he lies down.</summary>
    public static ref FollowerFightObj? AssignedFollower => ref lastFollowerFightObj;

    /// <summary>Who was sent into the second slot last, also while he lies down.</summary>
    public static ref FollowerFightObj? AssignedSecondFollower => ref lastFollowerFightObj_2;

    /// <summary>The first follower as he walks the map.</summary>
    public static ref V_FollowerFight? FollowerActor => ref curFollowerFightViewJs;

    /// <inheritdoc cref="curFollowerFightViewJs_2"/>
    public static ref V_FollowerFight? SecondFollowerActor => ref curFollowerFightViewJs_2;

    /// <summary>The object of <see cref="FollowerActor"/>.</summary>
    public static ref SceneObject? FollowerObject => ref curFollowerFightView;

    /// <inheritdoc cref="curFollowerFightView_2"/>
    public static ref SceneObject? SecondFollowerObject => ref curFollowerFightView_2;

    /// <summary>The survivor who follows the player to safety.</summary>
    public static ref V_Follower? EscortedSurvivor => ref curFollowerJs;

    /// <summary>Another player's hero, who fights at his side.</summary>
    public static ref OtherPlayerObj? OtherPlayer => ref curOtherPlayerObj;

    /// <summary>The component of another player's hero, who fights at his side.</summary>
    public static ref V_OtherPlayer? OtherPlayerActor => ref curOtherPlayerJs;

    /// <summary>The object of <see cref="OtherPlayerActor"/>.</summary>
    public static ref SceneObject? OtherPlayerObject => ref curOtherPlayerView;

    /// <summary>The first of up to four pets at his side.</summary>
    public static ref SceneObject? PetObject => ref curPetView;

    /// <inheritdoc cref="curPetView2"/>
    public static ref SceneObject? SecondPetObject => ref curPetView2;

    /// <inheritdoc cref="curPetView3"/>
    public static ref SceneObject? ThirdPetObject => ref curPetView3;

    /// <inheritdoc cref="curPetView4"/>
    public static ref SceneObject? FourthPetObject => ref curPetView4;

    /// <summary>The component of <see cref="PetObject"/>.</summary>
    public static ref V_Pet? PetActor => ref curPetViewJs;

    /// <inheritdoc cref="curPetViewJs2"/>
    public static ref V_Pet? SecondPetActor => ref curPetViewJs2;

    /// <inheritdoc cref="curPetViewJs3"/>
    public static ref V_Pet? ThirdPetActor => ref curPetViewJs3;

    /// <inheritdoc cref="curPetViewJs4"/>
    public static ref V_Pet? FourthPetActor => ref curPetViewJs4;
}
