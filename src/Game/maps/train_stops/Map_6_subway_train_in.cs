namespace EmberWilds;

/// <summary>A tram or a shuttle that brings the player into a map.</summary>
public class Map_6_subway_train_in : Component, IAreaEvent
{
    private const float BoardingSeconds = 0.2f,
        RideSeconds = 11;

    public SceneObject train,
        train_start_pos,
        train_end_pos;

    public SceneObject playerStartPos;

    public SceneObject playerGoPos;

    private Drawable[]? _trainPictures;

    /// <summary>
    /// The player's feet during the ride; null otherwise. They are switched off, so that walls on the way can't push
    /// him from his place.
    /// </summary>
    private SceneObject? _liftedFeet;

    public void reset()
    {
        _trainPictures ??= [.. train.AllBelow<Drawable>()];
        World.Routines.StopAll(this);
        World.Tweens.Kill(train);
        if (Registry.Player.getCurAreaSavePointId() > SavePoint.StartOfArea)
        {
            train.Position = train_end_pos.Position;
            DrawTrainIn(GameWorld.OverheadLayer);
            return;
        }
        train.Position = train_start_pos.Position;
        startMoveTarin();
        Cutscene.Begin();
    }

    public void startMoveTarin()
    {
        if (Registry.Player.getCurMapId() != MapId.SpaceStation)
            DrawTrainIn(GameWorld.BehindFiguresLayer);
        World.Routines.Run(this, Ride());
    }

    protected override void OnDestroy() => _liftedFeet?.Active = true;

    private IEnumerator<float> Ride()
    {
        yield return BoardingSeconds;
        Board();
        yield return RideSeconds;
        // If the player has left for another map meanwhile, he is no longer on the train
        if (Registry.Hero.Object.Parent == train)
            StepOff();
    }

    private void Board()
    {
        Audio_Util.Play("subway_train_in");
        Registry.Hero.Object.SetParent(train);
        Registry.Hero.hidePet();
        Registry.Hero.HideFollowers();
        Registry.Hero.Feet.Active = false;
        // The child "feet" bumps into walls. Hero.Feet is another object, which enters zones
        _liftedFeet = Registry.Hero.Object.Child("feet")!;
        _liftedFeet.Active = false;
        Registry.Hero.Object.LocalPosition = playerStartPos.LocalPosition;
        CameraRig.JumpToPlayer();
        World.Tweens.Move(train, train_end_pos.Position, RideSeconds).Ease(Ease.OutSine);
    }

    private void StepOff()
    {
        Registry.Hero.Object.SetParent(Registry.HeroParent);
        Registry.Hero.setPlayerPos(playerGoPos.Position, WhoComesAlong.All);
        _liftedFeet!.Active = true;
        _liftedFeet = null;
        DrawTrainIn(GameWorld.OverheadLayer);
        Cutscene.End();
    }

    private void DrawTrainIn(string layer)
    {
        foreach (var picture in _trainPictures ?? [])
            picture.Layer = layer;
    }
}
