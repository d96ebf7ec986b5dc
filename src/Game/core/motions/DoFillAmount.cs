namespace EmberWilds;

/// <summary>Shows a value from 0 to 1 by filling that part of a picture.</summary>
public class DoFillAmount : Component
{
    public Image myImage;

    public void startFill(float rate) => myImage.Filled = rate;
}

/// <summary>Fills a picture from one value to the next, and slows down towards the end.</summary>
public class DoFillAmount2 : Component
{
    public Image myImage;
    public bool isPlay;
    public float timer,
        duration = 0.6f,
        tarRate = 1;

    public void startFill(float rate) => (timer, isPlay, tarRate) = (0, true, rate);

    public void reset() => (myImage.Filled, timer, isPlay) = (1, 0, false);

    protected override void Update()
    {
        if (!isPlay)
            return;
        timer += Clock.RealDelta;
        myImage.Filled += (tarRate - myImage.Filled) * Math.Clamp(timer / duration, 0, 1);
        if (timer >= duration)
            (isPlay, timer) = (false, 0);
    }
}
