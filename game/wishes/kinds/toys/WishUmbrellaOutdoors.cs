using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>A tap folds the parasol up, the next one opens it.</summary>
public sealed class WishUmbrellaOutdoors : ClickableWish
{
    internal ProductUmbrellaOutdoors _umbrella = null!;
    private bool _isOpen = true;

    public override void StartOnClick()
    {
        _isOpen = !_isOpen;
        if (_isOpen)
            _umbrella.Open();
        else
            _umbrella.Close();
    }
}
