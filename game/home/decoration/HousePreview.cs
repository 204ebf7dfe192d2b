using System.Numerics;

namespace Lumora;

/// <summary>A window on the house with the group in it, which moves to what is being decorated.</summary>
public class HousePreview : Component
{
    /// <param name="Middle">The place of the house that is in the middle of the window.</param>
    sealed record Sight(Vector2 Middle, float Zoom);

    const float RoomZoom = 1.5f;

    /// <summary>The window is not moved beyond the sides of the picture.</summary>
    const float HalfHouse = 1400;

    static readonly Sight s_house = new(new(0, 290), Zoom: .62f);
    static readonly Sight s_livingRoom = new(new(60, 470), Zoom: .78f);
    static readonly Sight s_pet = new(new(60, 400), RoomZoom);

    /// <summary>A room lies lower than the middle, clear of the purse.</summary>
    static readonly Vector2 s_aboveRoom = new(0, 60);

    public House House;

    Node pet;
    Node[] members;

    protected override void Created()
    {
        foreach (var (place, figure) in members.Index())
        {
            var who = Group.Current.Members.ElementAtOrDefault(place);
            figure.Active = who != null;
            if (who != null)
                Wardrobe.Dress(figure, who);
        }
    }

    public void ShowStored()
    {
        House.ShowSkin(House.Skin);
        House.ShowRooms();
        House.ShowRoommates();
        pet.Active = PET.IsOwned;
        pet.Animation = PET.IsOwned ? "PET_ANIM/PET_U_" + PET.Kind : null;
    }

    public void TryFurniture(DormRoom room, int set)
    {
        foreach (var part in room.Furnishings)
            House.ShowFurniture(part, set);
    }

    public void LookAt(DormRoom room) =>
        Look(room == DormRoom.Living ? s_livingRoom : new(House.PlaceOf(room) + s_aboveRoom, RoomZoom));

    public void LookAtTheHouse() => Look(s_house);

    public void LookAtThePet() => Look(s_pet);

    void Look(Sight sight)
    {
        var leeway = MathF.Max(0, HalfHouse - Scene.Width / 2 / sight.Zoom);
        var middle = sight.Middle with { X = Math.Clamp(sight.Middle.X, -leeway, leeway) };
        var house = House.Node;
        if (house.Scale.X == sight.Zoom)
        {
            Movement.Glide(house, -middle * sight.Zoom);
            return;
        }

        house.Scale = new(sight.Zoom);
        house.At = -middle * sight.Zoom;
    }
}
