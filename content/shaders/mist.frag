#version 330 core

// The picture places/mist, two flat clouds one over the other. Worked out, not looked up: it covers most of a misty field.
in vec2 pageSpot;        // from its middle, its edges being 1
in vec4 light;
flat in vec4 over;

out vec4 color;

void main()
{
    float left = max(0.753 - 0.753 * length(pageSpot * vec2(1.429, 1.701) + vec2(0.343, -0.204)), 0.0);
    float right = max(0.753 - 0.753 * length(pageSpot * vec2(1.515, 1.894) + vec2(-0.455, 0.379)), 0.0);
    vec4 c = light * (left + right - left * right);
    color = vec4(mix(c.rgb, over.rgb * c.a, over.a), c.a);
}
